namespace TBL.ItemOptionOpen;

/// <summary>Options to draw from.</summary>
[Sheet]
public sealed partial class RandomLineOptionGroup
{
    [Key] public readonly short LineOptionGroup;
    [Length(102)] public readonly int[] OptionID; // the options that can come on a line of this pool, in display order
    [Length(102)] public readonly short[] Prob;
}
