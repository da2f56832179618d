namespace TBL.ClientOnlyTable;

/// <summary>How the cards of a guardian gacha or compose are staged.</summary>
[Sheet]
public sealed partial class GuardianGachaDirection
{
    [Key] public readonly int ID;
    /// <summary>Which staging the row describes.</summary>
    public readonly eGuardianDirectionType GuardianDirection;
    /// <summary>Guardian random group the row applies to (compose staging).</summary>
    public readonly int GuardianRandomGroup;
    /// <summary>Guardians of a quality above this may get the upgrade card animation.</summary>
    public readonly short DirectionOnOver;
    /// <summary>Chance of that animation, in units of 1/10,000.</summary>
    public readonly int DirectionOnProb;
    [Length(5)] public readonly short[] ResultStepMin;
    /// <summary>Upper quality bound of each quality level.</summary>
    [Length(5)] public readonly short[] ResultStepMax;
    /// <summary>Per quality level, chance of the roulette in units of 1/10,000.</summary>
    [Length(5)] public readonly int[] RouletteRate;
    [Length(5)] public readonly int[] ResultStepRouletteRandomGroup;
}
