namespace ZozivuVIR;

/// <summary>A column by which a selection may be narrowed.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class DynamicAddWhereAttribute : Attribute;
