namespace ZozivuVIR;

/// <summary>An operation that nobody answers.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class OneWayAttribute : Attribute;
