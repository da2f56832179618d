namespace ZozivuVIR;

/// <summary>A column whose values occur once.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class UniqueIndexAttribute : Attribute;
