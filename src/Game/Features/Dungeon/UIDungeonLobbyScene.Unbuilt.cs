namespace Game;

/// <summary>The room in which a party gathers for a dungeon.</summary>
public partial class UIDungeonLobbyScene : UIScene
{
    /// <summary>Shows the party that the player has joined.</summary>
    public void RequestParty() => Unbuilt.Tell();
}
