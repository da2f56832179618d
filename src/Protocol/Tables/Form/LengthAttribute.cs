namespace TBL;

/// <summary>How many elements an array column is designed to have. Reading does not enforce it; layouts count on it.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class LengthAttribute(int length) : Attribute
{
    public int Length { get; } = length;
}
