namespace TBL.GuildTable;

/// <summary>Rules of the mine war; the first row counts.</summary>
[Sheet]
public sealed partial class MineWarInfo
{
    [Key] public readonly int Index;
    public readonly short BasicMineral;
    public readonly short LimitPlayer;
    public readonly TimeSpan OpenTime;
    public readonly short OpenReadyTime;
    public readonly short StartSurrenWaitTime;
    public readonly short PlayTime;
    public readonly int GoalMineral;
    public readonly float GetMineralRatio;
    public readonly short KillGetMineral;
    public readonly short PlayerZeroSurrenWaitTime;
    public readonly short PlayerZeroSurrenPenaltyTime;
    public readonly short RespawnTime;
    public readonly short CashRevive;
    public readonly short EndtoOutTime;
    public readonly int EliteMoribundBuffGroupID;
}
