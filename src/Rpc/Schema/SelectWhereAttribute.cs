namespace ZozivuVIR;

/// <summary>A column by which rows are selected.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SelectWhereAttribute : Attribute;
