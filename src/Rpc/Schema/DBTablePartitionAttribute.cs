namespace ZozivuVIR;

/// <summary>A table that is split into a number of parts.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Field)]
public sealed class DBTablePartitionAttribute(int split) : Attribute
{
    public int Split => split;
}
