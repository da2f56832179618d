namespace ZozivuVIR;

/// <summary>A column that may be empty.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class DBColumnNullableAttribute : Attribute;
