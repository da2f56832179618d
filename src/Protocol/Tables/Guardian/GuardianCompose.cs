namespace TBL.Guardian;

/// <summary>What composing guardians of some total quality yields, in ascending order.</summary>
[Sheet]
public sealed partial class GuardianCompose
{
    [Key] public readonly byte ID;
    public readonly short TotalQualityMin;
    public readonly short TotalQualityMax;
    public readonly int GuardianRandomGroupID;
}
