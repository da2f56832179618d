namespace TBL.PvpCrimsonBattle;

/// <summary>Rules of the crimson battle; the first row counts.</summary>
[Sheet]
public sealed partial class BaseValue
{
    [Key] public readonly int ID;
    public readonly short BattlePointWin; // battle points shown as won after a won duel
    public readonly short BattlePointLose; // battle points shown after any other result
    public readonly short BattleTimeLimit;
    public readonly short MaxPVPCost;
    public readonly short EnterancePVPCost;
    public readonly eCostType ReChargeUseCostType; // currency of one recharge of the day's duels
    public readonly int ReChargeUseCostValue; // price of one recharge
    public readonly int ResearchCoolTime; // seconds for which the refresh of the opponent list waits after a refresh
    public readonly eCostType ResearchUseCostType; // currency of ending that wait at once
    public readonly int ResearchUseCostValue; // price of ending that wait at once
    public readonly TimeSpan DailyStartTime; // time of day at which the daily closed period begins
    public readonly TimeSpan DailyEndTime; // time of day at which the daily closed period ends (on the next day)
    public readonly float MatchingRankHigh;
    public readonly float MatchingRankLow;
    public readonly int ShowRankCount; // rank limit of the list of current top ranks
    public readonly int ShowTotalRankCount; // rank limit of the lists of the season's and the previous season's top ranks
    public readonly int GameResultCount;
    public readonly int StartInvinciblityBuffID;
    public readonly int StartInvinciblityBuffTime;
}
