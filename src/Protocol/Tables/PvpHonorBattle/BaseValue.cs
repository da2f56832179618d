namespace TBL.PvpHonorBattle;

/// <summary>Rules of the honor battle; the first row counts.</summary>
[Sheet]
public sealed partial class BaseValue
{
    [Key] public readonly int ID;
    public readonly short MaxPVPCost; // entries per day
    public readonly short EnterancePVPCost;
    public readonly eCostType ReChargeUseCostType; // currency of one recharge of the day's entries
    public readonly short ReChargeUseCostValue; // price of one recharge
    public readonly short ReviveTime; // seconds from a death to the automatic revive
    public readonly eCostType InstantlyReviveCostType;
    public readonly short InstantlyReviveCostValue; // price of an instant revive in this mode
    public readonly short BattleStartWaitTime;
    public readonly short EndBattleScore;
    public readonly short BattleTimeLimit; // match length in seconds
    public readonly short BattlePointWin;
    public readonly short BattlePointDraw;
    public readonly short BattlePointLose;
    public readonly short LadderPointWin; // ladder points shown after a win when no player left the match
    public readonly short LadderPointDraw;
    public readonly short LadderPointLose;
    public readonly short OutLadderPointWin; // ladder points shown after a win when at least one player of the match left it
    public readonly short OutLadderPointDraw;
    public readonly short OutLadderPointLose;
    public readonly short StartWinBonus; // win streak from which the result shows a streak bonus
    public readonly short MaxWinBonus;
    public readonly short BonusLadderPoint;
    public readonly int GameResultCount;
    public readonly int ShowRankCount; // rank limit of the top-rank lists
    public readonly TimeSpan DailyStartTime; // time of day at which the daily closed period begins
    public readonly TimeSpan DailyEndTime; // time of day at which the daily closed period ends (on the next day)
    public readonly int StartInvinciblityBuffID;
    public readonly int StartInvinciblityBuffTime;
}
