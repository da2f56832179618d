namespace Game;

/// <summary>A marker on a body. It stays where the model has it, unless it was given something to follow.</summary>
public partial class DummyBase : Component
{
    /// <summary>What the marker follows, without turning with it.</summary>
    [Waiting("Markers lie below what they follow.")]
    [Authored] protected Transform? _targetTransform;

    protected override void OnStarted() => Enabled = _targetTransform;

    protected override void OnFrame()
    {
        if (_targetTransform) Transform.Position = _targetTransform.Position;
    }
}
