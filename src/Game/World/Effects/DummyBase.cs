namespace Game;

/// <summary>Marks a place. It stays where the model puts it, or follows another place when it has one.</summary>
public partial class DummyBase : Component
{
    public Transform? _targetTransform;

    private Transform _trns = null!;

    protected override void OnStarted()
    {
        _trns = Transform;
        Enabled = _targetTransform;
    }

    protected override void OnFrame()
    {
        if (_targetTransform) _trns.Position = _targetTransform.Position;
    }
}
