/*
 * Turns the object so that DirAxis points at the target, blended by Weight from the rotation it
 * had when switched on. The base class decides when to apply it, through IsChanged and FindOffset.
 */
using System.Numerics;

namespace Game;

/// <summary>Points one axis of the object at a target. The offset is a further turn, in degrees.</summary>
[Waiting("For bodies; none needs it yet.")]
public sealed partial class DirectionConstraint : OffsetConstraint
{
    public Transform? Target;
    public Vector3 DirAxis = Vector3.UnitZ;

    private Transform? _target;
    private Vector3 _dirAxis;
    private Vector3 _targetPos;
    private Vector3 _prevPos;
    private Quaternion _originalRotation;

    protected override bool HasTarget => Target;

    private Quaternion Aim
    {
        get
        {
            var way = _targetPos - Transform.Position;
            // The right-hand turn comes first: it brings the axis onto Z, and Look then brings Z
            // onto the way. The double cross product is the upright direction square to the way:
            // (0, 0, 5) gives (0, 25, 0).
            return Rotation.Look(way, Vector3.Cross(Vector3.Cross(way, Vector3.UnitY), way)) * Rotation.FromTo(_dirAxis.Unit(), Vector3.UnitZ);
        }
    }

    public override void UpdateConstraint()
    {
        if (_target) Transform.WorldRotation = Rotation.Nlerp(_originalRotation, Aim * Rotation.FromEuler(Offset), Weight);
    }

    protected override void Begin()
    {
        base.Begin();
        _originalRotation = Transform.WorldRotation;
        // Called only to store the present values.
        IsChanged();
    }

    /// <summary>
    /// The single | lets every value be stored, even after one has differed.
    /// </summary>
    protected override bool IsChanged() => IsNew(ref _target, Target) | IsNew(ref _targetPos, Target.Live()?.Position ?? _targetPos)
        | IsNew(ref _prevPos, Transform.Position) | IsNew(ref _dirAxis, DirAxis);

    protected override Vector3? FindOffset() => (Quaternion.Inverse(Aim) * Transform.WorldRotation).ToEuler();
}
