namespace ZozivuVIR;

/// <summary>Makes a partial struct a typed identifier around one integer, with its equality comparer beside it.</summary>
[AttributeUsage(AttributeTargets.Struct)]
public sealed class IdentifierAttribute<T> : Attribute where T : unmanaged;
