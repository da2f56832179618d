/*
 * Adds the target's movement since the last update to the object's position, so other movement of
 * the object is kept. At weight 0.5, a target that moves by 4 moves it by 2.
 */
using System.Numerics;

namespace Game;

/// <summary>Moves the object whenever a target moves, by the same way times the weight.</summary>
[Waiting("For bodies; none needs it yet.")]
public sealed partial class PositionDeltaConstraint : Constraint
{
    public Transform? Target;

    private Transform? _target;
    private Vector3 _targetPos;
    private Vector3 _targetPrevos;

    /// <summary>
    /// The object stays put until a weight is set.
    /// </summary>
    public PositionDeltaConstraint() => Weight = 0;

    public override bool CheckDirty()
    {
        if (!Target) return false;
        return _isDirty |= IsNew(ref _target, Target) | IsNew(ref _targetPos, Target.Position);
    }

    public override void UpdateConstraint()
    {
        if (!_target) return;
        Transform.Position += (_targetPos - _targetPrevos) * Weight;
        _targetPrevos = _targetPos;
    }

    protected override void Begin()
    {
        _target = Target;
        // Both start equal, so switching on moves nothing.
        _targetPos = _targetPrevos = Target.Live()?.Position ?? Vector3.Zero;
    }
}
