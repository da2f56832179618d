namespace TBL.PvpHonorBattle;

/// <summary>Rules of the honor battle; the first row counts.</summary>
[Sheet]
public sealed partial class BaseValue
{
    [Key] public readonly int ID;
    /// <summary>Entries per day.</summary>
    public readonly short MaxPVPCost;
    public readonly short EnterancePVPCost;
    /// <summary>Currency of one recharge of the day's entries.</summary>
    public readonly eCostType ReChargeUseCostType;
    /// <summary>Price of one recharge.</summary>
    public readonly short ReChargeUseCostValue;
    /// <summary>Seconds from a death to the automatic revive.</summary>
    public readonly short ReviveTime;
    public readonly eCostType InstantlyReviveCostType;
    /// <summary>Price of an instant revive in this mode.</summary>
    public readonly short InstantlyReviveCostValue;
    public readonly short BattleStartWaitTime;
    public readonly short EndBattleScore;
    /// <summary>Match length in seconds.</summary>
    public readonly short BattleTimeLimit;
    public readonly short BattlePointWin;
    public readonly short BattlePointDraw;
    public readonly short BattlePointLose;
    /// <summary>Ladder points shown after a win when no player left the match.</summary>
    public readonly short LadderPointWin;
    public readonly short LadderPointDraw;
    public readonly short LadderPointLose;
    /// <summary>Ladder points shown after a win when at least one player of the match left it.</summary>
    public readonly short OutLadderPointWin;
    public readonly short OutLadderPointDraw;
    public readonly short OutLadderPointLose;
    /// <summary>Win streak from which the result shows a streak bonus.</summary>
    public readonly short StartWinBonus;
    public readonly short MaxWinBonus;
    public readonly short BonusLadderPoint;
    public readonly int GameResultCount;
    /// <summary>Rank limit of the top-rank lists.</summary>
    public readonly int ShowRankCount;
    /// <summary>Time of day at which the daily closed period begins.</summary>
    public readonly TimeSpan DailyStartTime;
    /// <summary>Time of day at which the daily closed period ends (on the next day).</summary>
    public readonly TimeSpan DailyEndTime;
    public readonly int StartInvinciblityBuffID;
    public readonly int StartInvinciblityBuffTime;
}
