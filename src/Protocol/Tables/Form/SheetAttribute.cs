namespace TBL;

/// <summary>
/// Makes a partial class the rows of a sheet: its public read-only fields, in order, are the columns. The generator writes
/// the constructor, the reading and writing of a row, and a <c>_Length</c> constant for each <see cref="LengthAttribute"/>.
/// A sheet with the columns of another names it instead, and its rows convert to rows of that one.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class SheetAttribute(Type? like = null) : Attribute
{
    public Type? Like { get; } = like;

    /// <summary>Its rows are there for others that name them. One that nobody names is a mistake.</summary>
    public bool IsNamed { get; init; }
}
