namespace TBL.ItemOptionOpen;

/// <summary>The experience that opens the lines of a grade.</summary>
[Sheet]
public sealed partial class OpenExpInfo
{
    [Key] public readonly short Grade;
    public readonly int GiveBasicEXP;
    public readonly float GiveEXPPercentage;
    public readonly bool UseOpenOption;
    [Length(3)] public readonly int[] OpenNeedEXP;
}
