namespace TBL.ItemOptionOpen;

/// <summary>Options to draw from.</summary>
[Sheet]
public sealed partial class RandomLineOptionGroup
{
    [Key] public readonly short LineOptionGroup;
    [Length(102)] public readonly int[] OptionID;
    [Length(102)] public readonly short[] Prob;
}
