namespace ZozivuVIR;

/// <summary>A column that refers to another table.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ConstraintKeyAttribute : Attribute;
