namespace TBL.ItemOptionOpen;

/// <summary>The experience that opens the lines of a grade.</summary>
[Sheet]
public sealed partial class OpenExpInfo
{
    [Key] public readonly short Grade; // item grade
    public readonly int GiveBasicEXP; // fixed option experience that an item of this grade gives when it is used as material
    // Factor of the material's accumulated option experience that it passes on, applied as a plain factor.
    public readonly float GiveEXPPercentage;
    public readonly bool UseOpenOption;
    [Length(3)] public readonly int[] OpenNeedEXP; // experience needed for each line, per line and not summed
}
