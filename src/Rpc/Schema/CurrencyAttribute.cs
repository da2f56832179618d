namespace ZozivuVIR;

/// <summary>A column that holds money.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class CurrencyAttribute : Attribute;
