using System.Numerics;

namespace Game;

/// <summary>Moves with its parent, but keeps the way in which it was turned at first.</summary>
[Waiting("For effects; none needs it yet.")]
public sealed partial class IgnoreParentRotation : Component
{
    private Quaternion _localRotation = Quaternion.Identity;

    protected override void OnCreated() => _localRotation = Transform.LocalRotation;

    protected override void OnLateFrame()
    {
        if (Transform.Parent) Transform.WorldRotation = _localRotation;
    }
}
