using System.ComponentModel;
using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>
/// Base of everything that can be destroyed while others still refer to it. A destroyed object compares equal to null;
/// use <c>== null</c>, never <c>is null</c>, <c>?.</c> or <c>??</c>, or go through <see cref="EngineObjects.Live{T}"/>.
/// </summary>
public abstract class EngineObject
{
    private static int s_lastId;

    /// <summary>Unique for the process's life, never 0.</summary>
    public int Id { get; } = Interlocked.Increment(ref s_lastId);

    public virtual string Name { get; set; } = "";

    /// <summary>True from the call that destroys the object on, although its members work until its last hook has run.</summary>
    internal bool Gone { get; private protected set; }

    public static implicit operator bool([NotNullWhen(true)] EngineObject? value) => value is { Gone: false };

    public static bool operator ==(EngineObject? left, EngineObject? right) =>
        ReferenceEquals(left, right) || ((left is null || left.Gone) && (right is null || right.Gone));

    public static bool operator !=(EngineObject? left, EngineObject? right) => !(left == right);

    public override bool Equals(object? other) => ReferenceEquals(this, other);

    public override int GetHashCode() => Id;

    public override string ToString() => $"{Name} ({GetType().Name})";

    /// <summary>Destroys at the end of the frame; from this call on the object compares equal to null and gets no more steps.</summary>
    public static void Destroy(EngineObject? value)
    {
        if (!value) return;
        value.Condemn();
        if (value.AwaitsRemoval) Host.Current.Condemned.Add(value);
    }

    /// <summary>Destroys inside this call, hooks included; also what is only to be destroyed at the end of the frame.</summary>
    public static void DestroyNow(EngineObject? value)
    {
        if (value) value.Condemn();
        if (value is { AwaitsRemoval: true }) value.Remove();
    }

    /// <summary>Calls a public method, or one that <see cref="Component.CallLater"/> names, without reflection; false when there is none.</summary>
    [EditorBrowsable(EditorBrowsableState.Never)]
    public virtual bool CallByName(string method, object? argument) => false;

    /// <summary>True for what is gone but has its last hooks still to run.</summary>
    internal virtual bool AwaitsRemoval => false;

    /// <summary>Its copy, while it is being copied.</summary>
    internal EngineObject? Twin { get; set; }

    /// <summary>Marks the object as gone. What has hooks is removed later, all else here.</summary>
    private protected virtual void Condemn()
    {
        Gone = true;
        Remove();
    }

    /// <summary>Runs the last hooks and lets go of everything.</summary>
    internal virtual void Remove() { }
}
