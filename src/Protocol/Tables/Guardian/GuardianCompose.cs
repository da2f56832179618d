namespace TBL.Guardian;

/// <summary>What composing guardians of some total quality yields, in ascending order.</summary>
[Sheet]
public sealed partial class GuardianCompose
{
    [Key] public readonly byte ID;
    public readonly short TotalQualityMin;
    public readonly short TotalQualityMax; // upper end of the band's total quality (inclusive)
    // Random group (the GuardianRandomGroup of GuardianRandomList rows) from which the compose result is drawn.
    public readonly int GuardianRandomGroupID;
}
