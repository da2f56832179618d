namespace TBL.PvpCrimsonBattle;

/// <summary>Rules of the crimson battle; the first row counts.</summary>
[Sheet]
public sealed partial class BaseValue
{
    [Key] public readonly int ID;
    public readonly short BattlePointWin;
    public readonly short BattlePointLose;
    public readonly short BattleTimeLimit;
    public readonly short MaxPVPCost;
    public readonly short EnterancePVPCost;
    public readonly eCostType ReChargeUseCostType;
    public readonly int ReChargeUseCostValue;
    public readonly int ResearchCoolTime;
    public readonly eCostType ResearchUseCostType;
    public readonly int ResearchUseCostValue;
    public readonly TimeSpan DailyStartTime;
    public readonly TimeSpan DailyEndTime;
    public readonly float MatchingRankHigh;
    public readonly float MatchingRankLow;
    public readonly int ShowRankCount;
    public readonly int ShowTotalRankCount;
    public readonly int GameResultCount;
    public readonly int StartInvinciblityBuffID;
    public readonly int StartInvinciblityBuffTime;
}
