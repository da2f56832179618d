namespace ZozivuVIR;

/// <summary>The number of elements that a list column holds.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ListSizeAttribute(object count) : Attribute
{
    public object Count => count;
}
