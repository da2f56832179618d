namespace ZozivuVIR;

/// <summary>Marks a number, or an array of numbers, to which a row marked <see cref="eDirtyFlag.UPDATE_INCREASE"/> is added.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class IncreaseAttribute : Attribute;
