namespace ZozivuVIR;

/// <summary>The field that holds the change mark of a record.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class DBTableDirtyFlagAttribute : Attribute;
