/*
 * Declares a sheet keyed by text, with one number beside it.
 */
namespace TBL.SampleTable;

[Sheet]
public sealed partial class Label
{
    [Key] public readonly string Name;
    public readonly byte Weight;
}
