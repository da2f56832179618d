namespace ZozivuVIR;

/// <summary>A type whose constructor is written by hand.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct)]
public sealed class NoConstructorGenerateAttribute : Attribute;
