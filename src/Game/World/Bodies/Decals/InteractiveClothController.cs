namespace Game;

/// <summary>Lets cloth rest while the game's time stands still.</summary>
[Waiting("For bodies; none needs it yet.")]
public sealed partial class InteractiveClothController : Component
{
    private Cloth? _interactiveCloth;

    protected override void OnStarted() => _interactiveCloth = GetComponent<Cloth>();

    protected override void OnFrame()
    {
        if (_interactiveCloth) _interactiveCloth.Enabled = Clock.TimeScale > 0;
    }
}
