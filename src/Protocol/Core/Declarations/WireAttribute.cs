namespace ZozivuVIR;

/// <summary>
/// Lets a partial class or struct travel: the public fields of the half that carries the attribute are its columns, in wire
/// order. A class needs its class id; a struct has none.
/// </summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct, Inherited = false)]
public sealed class WireAttribute(uint classId = 0) : Attribute
{
    public int ClassId => (int)classId;
}
