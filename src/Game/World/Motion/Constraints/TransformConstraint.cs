/*
 * Mirrors a target's position, world rotation and local scale, each behind its own switch.
 * Enabling and starting copy at once; after that, the late frame copies only when a switched-on
 * value differs from the one last read. A move made to this object itself therefore stays until
 * the target changes.
 */
using System.Numerics;

namespace Game;

/// <summary>Copies where another object is, how it is turned and how large it is.</summary>
[Waiting("For bodies; none needs it yet.")]
public sealed partial class TransformConstraint : Component
{
    public Transform? Target;
    public bool syncPosition = true;
    public bool syncRotation = true;
    public bool syncLocalScale = true;

    private Vector3 _prevPosition;
    private Quaternion _prevRotation = Quaternion.Identity;
    private Vector3 _prevLocalScale = Vector3.One;

    protected override void OnEnabled() => UpdateConstraint();

    protected override void OnStarted() => UpdateConstraint();

    protected override void OnLateFrame()
    {
        if (!Target) return;
        // One difference is enough to write every switched-on value again, not just the one that
        // changed.
        if (syncPosition && _prevPosition != Target.Position || syncRotation && _prevRotation != Target.WorldRotation
            || syncLocalScale && _prevLocalScale != Target.LocalScale) UpdateConstraint();
    }

    private void UpdateConstraint()
    {
        if (!Target) return;
        (_prevPosition, _prevRotation, _prevLocalScale) = (Target.Position, Target.WorldRotation, Target.LocalScale);
        if (syncPosition) Transform.Position = _prevPosition;
        if (syncRotation) Transform.WorldRotation = _prevRotation;
        if (syncLocalScale) Transform.LocalScale = _prevLocalScale;
    }
}
