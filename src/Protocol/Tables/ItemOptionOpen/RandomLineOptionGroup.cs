namespace TBL.ItemOptionOpen;

/// <summary>Options to draw from.</summary>
[Sheet(IsNamed = true)]
public sealed partial class RandomLineOptionGroup
{
    [Key] public readonly short LineOptionGroup;
    /// <summary>The options that can come on a line of this pool, in display order.</summary>
    [Length(102)] public readonly int[] OptionID;
    [Length(102)] public readonly short[] Prob;
}
