namespace ZozivuVIR;

/// <summary>Gives a class the id under which its objects travel.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ClassIdAttribute(uint number) : Attribute
{
    public uint Number => number;
}
