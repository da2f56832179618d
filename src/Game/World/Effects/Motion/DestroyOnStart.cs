namespace Game;

/// <summary>Removes what is only there for those who author a template.</summary>
[Waiting("For effects; none needs it yet.")]
public sealed partial class DestroyOnStart : Component
{
    /// <summary>Stays in the scene that it was made for.</summary>
    public bool firstSceneCheck;

    protected override void OnCreated()
    {
        if (firstSceneCheck && Owner.Scene == Scenes.Active) return;
        Owner.SetActive(false);
        EngineObject.Destroy(Owner);
    }
}
