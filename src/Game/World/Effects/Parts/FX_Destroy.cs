namespace Game;

/// <summary>Ends its object after a while.</summary>
public sealed partial class FX_Destroy : Component
{
    /// <summary>Seconds from its first frame on.</summary>
    public float _offSetTime;

    private void End() => EngineObject.Destroy(Owner);

    protected override void OnStarted() => CallLater(nameof(End), _offSetTime);
}
