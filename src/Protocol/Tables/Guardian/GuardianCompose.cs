namespace TBL.Guardian;

/// <summary>What composing guardians of some total quality yields, in ascending order.</summary>
[Sheet]
public sealed partial class GuardianCompose
{
    [Key] public readonly byte ID;
    public readonly short TotalQualityMin;
    /// <summary>Upper end of the band's total quality (inclusive).</summary>
    public readonly short TotalQualityMax;
    // Random group (the GuardianRandomGroup of GuardianRandomList rows) from which the compose result is drawn.
    public readonly int GuardianRandomGroupID;
}
