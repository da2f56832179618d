using System.Numerics;

namespace Game;

/// <summary>Ties an object to others without animation. It is applied once everything has moved, and only when something has changed.</summary>
public abstract partial class Constraint : Component
{
    private const float SameRotation = 0.999999f;

    /// <summary>0 leaves the object where it was when this was switched on, 1 takes it all the way.</summary>
    public float Weight = 1;

    protected bool _isDirty;

    /// <summary>Whether it has to be applied in this frame.</summary>
    public abstract bool CheckDirty();

    public abstract void UpdateConstraint();

    /// <summary>Takes everything as it is now.</summary>
    protected abstract void Begin();

    protected override void OnEnabled()
    {
        Begin();
        _isDirty = true;
    }

    protected override void OnLateFrame()
    {
        if (!CheckDirty()) return;
        UpdateConstraint();
        _isDirty = false;
    }

    /// <summary>Keeps the present value and answers whether it is another one.</summary>
    protected static bool IsNew(ref Vector3 known, Vector3 value)
    {
        if (known.Near(value)) return false;
        known = value;
        return true;
    }

    protected static bool IsNew(ref Quaternion known, Quaternion value)
    {
        if (Quaternion.Dot(known, value) > SameRotation) return false;
        known = value;
        return true;
    }

    protected static bool IsNew(ref bool known, bool value)
    {
        if (known == value) return false;
        known = value;
        return true;
    }

    protected static bool IsNew(ref Transform? known, Transform? value)
    {
        if (ReferenceEquals(known, value)) return false;
        known = value;
        return true;
    }
}
