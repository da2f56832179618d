namespace TBL.ClientOnlyTable;

/// <summary>The guardians that spin on a roulette card, as ranges of quality.</summary>
[Sheet]
public sealed partial class GuardianGachaRoulette
{
    [Key] public readonly int ID;
    public readonly int RouletteRandomGroup;
    [Length(3)] public readonly short[] GuardianQualitySetMin;
    [Length(3)] public readonly short[] GuardianQualitySetMax;
    [Length(3)] public readonly byte[] SetCount;
}
