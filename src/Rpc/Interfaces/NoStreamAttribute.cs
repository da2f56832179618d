namespace ZozivuVIR;

/// <summary>Marks a declaration that does not travel.</summary>
[AttributeUsage(AttributeTargets.All)]
public sealed class NoStreamAttribute : Attribute;
