namespace TBL.PvpHonorBattle;

/// <summary>Rules of the honor battle; the first row counts.</summary>
[Sheet]
public sealed partial class BaseValue
{
    [Key] public readonly int ID;
    public readonly short MaxPVPCost;
    public readonly short EnterancePVPCost;
    public readonly eCostType ReChargeUseCostType;
    public readonly short ReChargeUseCostValue;
    public readonly short ReviveTime;
    public readonly eCostType InstantlyReviveCostType;
    public readonly short InstantlyReviveCostValue;
    public readonly short BattleStartWaitTime;
    public readonly short EndBattleScore;
    public readonly short BattleTimeLimit;
    public readonly short BattlePointWin;
    public readonly short BattlePointDraw;
    public readonly short BattlePointLose;
    public readonly short LadderPointWin;
    public readonly short LadderPointDraw;
    public readonly short LadderPointLose;
    public readonly short OutLadderPointWin;
    public readonly short OutLadderPointDraw;
    public readonly short OutLadderPointLose;
    public readonly short StartWinBonus;
    public readonly short MaxWinBonus;
    public readonly short BonusLadderPoint;
    public readonly int GameResultCount;
    public readonly int ShowRankCount;
    public readonly TimeSpan DailyStartTime;
    public readonly TimeSpan DailyEndTime;
    public readonly int StartInvinciblityBuffID;
    public readonly int StartInvinciblityBuffTime;
}
