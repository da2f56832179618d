namespace TBL.GuildTable;

/// <summary>Rules of the mine war; the first row counts.</summary>
[Sheet]
public sealed partial class MineWarInfo
{
    [Key] public readonly int Index;
    public readonly short BasicMineral;
    public readonly short LimitPlayer;
    public readonly TimeSpan OpenTime; // time after midnight of the server date at which the daily mine war opens
    public readonly short OpenReadyTime;
    public readonly short StartSurrenWaitTime;
    public readonly short PlayTime; // seconds the mine war lasts from OpenTime
    public readonly int GoalMineral; // mineral goal of each side
    public readonly float GetMineralRatio;
    public readonly short KillGetMineral;
    public readonly short PlayerZeroSurrenWaitTime;
    public readonly short PlayerZeroSurrenPenaltyTime;
    public readonly short RespawnTime; // seconds until the automatic revive of a fallen player in the mine war
    public readonly short CashRevive; // BonusCash price of an immediate revive
    public readonly short EndtoOutTime; // seconds from the end of the war until the automatic exit
    public readonly int EliteMoribundBuffGroupID; // buff group that marks a downed elite
}
