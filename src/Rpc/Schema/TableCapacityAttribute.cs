namespace ZozivuVIR;

/// <summary>The number of rows for which a table makes room.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class TableCapacityAttribute(object capacity) : Attribute
{
    public object Capacity => capacity;
}
