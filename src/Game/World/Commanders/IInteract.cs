namespace Game;

/// <summary>What offers the player actions when the own character is near.</summary>
public interface IInteract
{
    int GetNetworkSceneID();

    /// <summary>The player chose an action.</summary>
    void OnInteract(int ID);
}
