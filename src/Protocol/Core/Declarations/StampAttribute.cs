namespace ZozivuVIR;

/// <summary>Marks a date that moves with the increase columns: a change that leaves it at the minimum date keeps the held one.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class StampAttribute : Attribute;
