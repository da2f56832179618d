namespace TBL.PvpHonorBattle;

/// <summary>What leaving matches costs; the first row counts.</summary>
[Sheet]
public sealed partial class OutPenalty
{
    [Key] public readonly int ID;
    [Length(3)] public readonly short[] OutTime;
    [Length(3)] public readonly short[] AddPenaltyPoint;
    public readonly short RemovePenaltyPoint;
    /// <summary>Penalty points from which penalty level i+1 applies, ascending.</summary>
    [Length(5)] public readonly short[] PenaltyPoint;
    [Length(5)] public readonly short[] PenaltyTime;
}
