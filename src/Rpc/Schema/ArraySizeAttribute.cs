namespace ZozivuVIR;

/// <summary>The fixed number of elements of a column.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ArraySizeAttribute(object count) : Attribute
{
    public object Count => count;
}
