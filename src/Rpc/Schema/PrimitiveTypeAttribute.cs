namespace ZozivuVIR;

/// <summary>A type that stands for one plain column.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct)]
public sealed class PrimitiveTypeAttribute : Attribute;
