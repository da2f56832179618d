namespace TBL.ClientOnlyTable;

/// <summary>How the cards of a guardian gacha or compose are staged.</summary>
[Sheet]
public sealed partial class GuardianGachaDirection
{
    [Key] public readonly int ID;
    public readonly eGuardianDirectionType GuardianDirection; // which staging the row describes
    public readonly int GuardianRandomGroup; // guardian random group the row applies to (compose staging)
    public readonly short DirectionOnOver; // guardians of a quality above this may get the upgrade card animation
    public readonly int DirectionOnProb; // chance of that animation, in units of 1/10,000
    [Length(5)] public readonly short[] ResultStepMin;
    [Length(5)] public readonly short[] ResultStepMax; // upper quality bound of each quality level
    [Length(5)] public readonly int[] RouletteRate; // per quality level, chance of the roulette in units of 1/10,000
    [Length(5)] public readonly int[] ResultStepRouletteRandomGroup;
}
