namespace ZozivuVIR;

/// <summary>A table that the table reader reads.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Field)]
public sealed class DBTableReaderAttribute : Attribute;
