namespace ZozivuVIR;

/// <summary>Base of every record and message: written as its class id, then its fields, those of the base class first.</summary>
public abstract class Class
{
    /// <summary>The fixed id by which a reader creates the object's real class.</summary>
    public abstract int ClassId__ { get; }

    public virtual void OnInitialize() { }

    /// <summary>Sets every field back to its default, so that a kept object can be filled again.</summary>
    public virtual void OnDestroy() { }

    /// <summary>Reads the fields; the class id was read by the caller.</summary>
    public virtual void Read(ref BinaryReader reader) { }

    /// <summary>Writes the class id and the fields.</summary>
    public virtual void Write(BinaryWriter writer) => writer.Write(ClassId__);
}
