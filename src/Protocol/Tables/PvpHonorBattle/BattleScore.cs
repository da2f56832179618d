namespace TBL.PvpHonorBattle;

/// <summary>Scores by kind of event.</summary>
[Sheet]
public sealed partial class BattleScore
{
    [Key] public readonly ePvPHonorBattleScoreType BattleScoreType;
    public readonly short Score; // score of one event of that kind
    public readonly short BattleScoreMaxStack;
}
