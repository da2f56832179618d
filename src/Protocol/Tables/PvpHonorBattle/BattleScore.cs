namespace TBL.PvpHonorBattle;

/// <summary>Scores by kind of event.</summary>
[Sheet]
public sealed partial class BattleScore
{
    [Key] public readonly ePvPHonorBattleScoreType BattleScoreType;
    /// <summary>Score of one event of that kind.</summary>
    public readonly short Score;
    public readonly short BattleScoreMaxStack;
}
