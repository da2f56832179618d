namespace TBL.ClientOnlyTable;

/// <summary>The guardians that spin on a roulette card, as ranges of quality.</summary>
[Sheet]
public sealed partial class GuardianGachaRoulette
{
    [Key] public readonly int ID;
    public readonly int RouletteRandomGroup; // the roulette group the row belongs to
    [Length(3)] public readonly short[] GuardianQualitySetMin; // per set, the lowest guardian quality
    [Length(3)] public readonly short[] GuardianQualitySetMax; // per set, the highest guardian quality
    [Length(3)] public readonly byte[] SetCount; // per set, how many guardians of that quality range the roulette shows
}
