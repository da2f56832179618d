namespace TBL.PvpCrimsonBattle;

/// <summary>Rules of the crimson battle; the first row counts.</summary>
[Sheet]
public sealed partial class BaseValue
{
    [Key] public readonly int ID;
    /// <summary>Battle points shown as won after a won duel.</summary>
    public readonly short BattlePointWin;
    /// <summary>Battle points shown after any other result.</summary>
    public readonly short BattlePointLose;
    public readonly short BattleTimeLimit;
    public readonly short MaxPVPCost;
    public readonly short EnterancePVPCost;
    /// <summary>Currency of one recharge of the day's duels.</summary>
    public readonly eCostType ReChargeUseCostType;
    /// <summary>Price of one recharge.</summary>
    public readonly int ReChargeUseCostValue;
    /// <summary>Seconds for which the refresh of the opponent list waits after a refresh.</summary>
    public readonly int ResearchCoolTime;
    /// <summary>Currency of ending that wait at once.</summary>
    public readonly eCostType ResearchUseCostType;
    /// <summary>Price of ending that wait at once.</summary>
    public readonly int ResearchUseCostValue;
    /// <summary>Time of day at which the daily closed period begins.</summary>
    public readonly TimeSpan DailyStartTime;
    /// <summary>Time of day at which the daily closed period ends (on the next day).</summary>
    public readonly TimeSpan DailyEndTime;
    public readonly float MatchingRankHigh;
    public readonly float MatchingRankLow;
    /// <summary>Rank limit of the list of current top ranks.</summary>
    public readonly int ShowRankCount;
    /// <summary>Rank limit of the lists of the season's and the previous season's top ranks.</summary>
    public readonly int ShowTotalRankCount;
    public readonly int GameResultCount;
    public readonly int StartInvinciblityBuffID;
    public readonly int StartInvinciblityBuffTime;
}
