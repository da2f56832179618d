using System.Numerics;

namespace Game;

/// <summary>A constraint with an offset that can follow the object: who moves the object by hand changes the offset.</summary>
public abstract partial class OffsetConstraint : Constraint
{
    public Vector3 Offset;

    /// <summary>The offset follows the object while nothing else changes; otherwise the constraint holds in every frame.</summary>
    public bool KeepOffset;

    private Vector3 _offset;
    private bool _keepOffset;

    protected abstract bool HasTarget { get; }

    public override bool CheckDirty()
    {
        if (!HasTarget) return false;
        _isDirty |= IsNew(ref _offset, Offset) | IsNew(ref _keepOffset, KeepOffset) | IsChanged();
        if (_isDirty || !KeepOffset) return true;
        if (FindOffset() is { } found) _offset = Offset = found;
        return false;
    }

    protected override void Begin() => (_offset, _keepOffset) = (Offset, KeepOffset);

    /// <summary>Takes notice of what the constraint looks at.</summary>
    protected abstract bool IsChanged();

    /// <summary>The offset at which the object is now; none while it has not moved by itself.</summary>
    protected abstract Vector3? FindOffset();
}
