namespace ZozivuVIR;

/// <summary>The number of elements that an array column has from the start, or the room that a list column reserves.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class LengthAttribute(int length) : Attribute
{
    public int Length => length;
}
