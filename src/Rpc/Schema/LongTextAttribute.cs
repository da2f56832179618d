namespace ZozivuVIR;

/// <summary>A column of text without a limit.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class LongTextAttribute : Attribute;
