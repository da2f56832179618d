namespace TBL.ItemOptionOpen;

/// <summary>The experience that opens the lines of a grade.</summary>
[Sheet]
public sealed partial class OpenExpInfo
{
    /// <summary>Item grade.</summary>
    [Key] public readonly short Grade;
    /// <summary>Fixed option experience that an item of this grade gives when it is used as material.</summary>
    public readonly int GiveBasicEXP;
    // Factor of the material's accumulated option experience that it passes on, applied as a plain factor.
    public readonly float GiveEXPPercentage;
    public readonly bool UseOpenOption;
    /// <summary>Experience needed for each line, per line and not summed.</summary>
    [Length(3)] public readonly int[] OpenNeedEXP;
}
