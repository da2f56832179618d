namespace ZozivuVIR;

/// <summary>A column that an increasing update sets.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class DBIncreaseSetAttribute : Attribute;
