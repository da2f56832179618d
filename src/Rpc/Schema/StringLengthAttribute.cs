namespace ZozivuVIR;

/// <summary>The longest text of a column.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class StringLengthAttribute(object count) : Attribute
{
    public object Count => count;
}
