namespace ZozivuVIR;

/// <summary>A table that is kept in one piece.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Field)]
public sealed class DBNoneTablePartitionAttribute : Attribute;
