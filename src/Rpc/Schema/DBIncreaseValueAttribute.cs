namespace ZozivuVIR;

/// <summary>A column to which an update adds.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class DBIncreaseValueAttribute : Attribute;
