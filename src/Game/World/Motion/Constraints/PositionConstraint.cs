using System.Numerics;

namespace Game;

/// <summary>Takes the object along with a target, at an offset from it.</summary>
[Waiting("For bodies; none needs it yet.")]
public sealed partial class PositionConstraint : Constraint
{
    public Transform? Target;
    public Vector3 Offset;

    /// <summary>Takes the offset as it is set; otherwise the object keeps the distance that it has.</summary>
    public bool KeepOffset;

    /// <summary>The offset grows with the object.</summary>
    public bool useScaleOffset;

    private Transform? _target;
    private Vector3 _targetPos;
    private Vector3 _offset;
    private Vector3 _originalPos;
    private bool _keepOffset;

    public override bool CheckDirty()
    {
        if (!Target) return false;
        _isDirty |= IsNew(ref _target, Target) | IsNew(ref _targetPos, Target.Position) | IsNew(ref _offset, Offset);
        if (IsNew(ref _keepOffset, KeepOffset))
        {
            FindOffset();
            _isDirty = true;
        }
        return _isDirty;
    }

    public override void UpdateConstraint()
    {
        if (!_target) return;
        var offset = useScaleOffset ? _offset * Transform.WorldScale : _offset;
        Transform.Position = Vectors.Lerp(_originalPos, _targetPos + offset, Weight);
    }

    protected override void Begin()
    {
        (_target, _keepOffset, _originalPos) = (Target, KeepOffset, Transform.Position);
        _targetPos = Target.Live()?.Position ?? Vector3.Zero;
        FindOffset();
    }

    private void FindOffset() => _offset = Offset = KeepOffset ? Offset : Transform.Position - _targetPos;
}
