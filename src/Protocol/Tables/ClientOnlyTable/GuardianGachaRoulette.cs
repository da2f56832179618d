namespace TBL.ClientOnlyTable;

/// <summary>The guardians that spin on a roulette card, as ranges of quality.</summary>
[Sheet]
public sealed partial class GuardianGachaRoulette
{
    [Key] public readonly int ID;
    /// <summary>The roulette group the row belongs to.</summary>
    public readonly int RouletteRandomGroup;
    /// <summary>Per set, the lowest guardian quality.</summary>
    [Length(3)] public readonly short[] GuardianQualitySetMin;
    /// <summary>Per set, the highest guardian quality.</summary>
    [Length(3)] public readonly short[] GuardianQualitySetMax;
    /// <summary>Per set, how many guardians of that quality range the roulette shows.</summary>
    [Length(3)] public readonly byte[] SetCount;
}
