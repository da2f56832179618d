namespace TBL.ClientOnlyTable;

/// <summary>How the cards of a guardian gacha or compose are staged.</summary>
[Sheet]
public sealed partial class GuardianGachaDirection
{
    [Key] public readonly int ID;
    public readonly eGuardianDirectionType GuardianDirection;
    public readonly int GuardianRandomGroup;
    public readonly short DirectionOnOver;
    public readonly int DirectionOnProb;
    [Length(5)] public readonly short[] ResultStepMin;
    [Length(5)] public readonly short[] ResultStepMax;
    [Length(5)] public readonly int[] RouletteRate;
    [Length(5)] public readonly int[] ResultStepRouletteRandomGroup;
}
