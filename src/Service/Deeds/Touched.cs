namespace Service;

/// <summary>Something that a deed may change: what it was before, and what became of it.</summary>
internal abstract class Touched
{
    /// <summary>Made by this deed.</summary>
    public bool IsNew { get; set; }

    /// <summary>Taken out of the game by this deed.</summary>
    public bool IsGone { get; set; }

    /// <summary>How it is kept from now on; null when it is gone.</summary>
    public byte[]? Body { get; protected set; }

    public abstract void Restore();

    /// <summary>Whether there is anything to keep.</summary>
    public abstract bool Settle();

    /// <summary>Tells the client what changed.</summary>
    public virtual void Push() { }
}

/// <summary>A single row, or a set that no client holds.</summary>
internal class Touched<T>(T thing) : Touched where T : Message, IMarked, new()
{
    private readonly byte[] _before = Form.Of(thing);

    public T Thing => thing;

    public override void Restore()
    {
        if (!Form.Of(thing).AsSpan().SequenceEqual(_before)) Before().CopyTo(thing);
    }

    public override bool Settle()
    {
        Body = IsGone ? null : Form.Of(thing);
        return IsGone ? !IsNew : IsNew || !Body.AsSpan().SequenceEqual(_before);
    }

    protected T Before() => Form.Read<T>(_before);
}
