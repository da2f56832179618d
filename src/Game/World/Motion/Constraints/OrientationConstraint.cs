/*
 * Gives the object the target's rotation times the offset, blended by Weight from the rotation it
 * had when switched on. The base class calls FindOffset when nothing else has changed.
 */
using System.Numerics;

namespace Game;

/// <summary>Turns the object as a target is turned. The offset is a further turn, in degrees.</summary>
[Waiting("For bodies; none needs it yet.")]
public sealed partial class OrientationConstraint : OffsetConstraint
{
    public Transform? Target;

    private Transform? _target;
    private Quaternion _targetRot;
    private Quaternion _prevRot;
    private Quaternion _originalRotation;

    protected override bool HasTarget => Target;

    public override void UpdateConstraint()
    {
        if (!_target) return;
        Transform.WorldRotation = Rotation.Nlerp(_originalRotation, _targetRot * Rotation.FromEuler(Offset), Weight);
        // Remembers the constraint's own result, so that FindOffset does not take it for a turn by
        // hand.
        _prevRot = Transform.WorldRotation;
    }

    protected override void Begin()
    {
        base.Begin();
        _originalRotation = _prevRot = Transform.WorldRotation;
        IsChanged();
    }

    protected override bool IsChanged() => IsNew(ref _target, Target) | IsNew(ref _targetRot, Target.Live()?.WorldRotation ?? _targetRot);

    /// <summary>
    /// Solves target × offset = rotation for the offset; null while the object is still as last
    /// seen.
    /// </summary>
    protected override Vector3? FindOffset() =>
        IsNew(ref _prevRot, Transform.WorldRotation) ? (Quaternion.Inverse(_targetRot) * _prevRot).ToEuler() : null;
}
