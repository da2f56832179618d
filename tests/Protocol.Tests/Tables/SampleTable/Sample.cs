/*
 * Declares a field for each kind of cell, so that one row can take parsing, writing and reading
 * through them all.
 */
namespace TBL.SampleTable;

/// <summary>A sheet with a column of every kind.</summary>
[Sheet]
public sealed partial class Sample
{
    /// <summary>
    /// Tests pass cells by position, so the order of these fields matters.
    /// </summary>
    [Key] public readonly short ID;
    public readonly bool Flag;
    public readonly sbyte Small;
    public readonly long Large;
    public readonly float Ratio;
    public readonly DayOfWeek Day;
    public readonly string Text;
    public readonly TimeSpan Span;
    public readonly DateTime Date;
    [Length(3)] public readonly int[] Numbers;
    public readonly DayOfWeek[] Days;
    public readonly string[] Texts;
    public readonly bool[] Flags;
    public readonly TimeSpan[] Spans;
    public readonly DateTime[] Dates;
}
