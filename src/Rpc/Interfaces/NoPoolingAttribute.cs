namespace ZozivuVIR;

/// <summary>Marks a declaration whose objects are not kept for reuse.</summary>
[AttributeUsage(AttributeTargets.All)]
public sealed class NoPoolingAttribute : Attribute;
