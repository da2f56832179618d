namespace ZozivuVIR;

/// <summary>A column of the primary key.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class PrimaryKeyAttribute : Attribute;
