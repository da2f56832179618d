namespace TBL.GuildTable;

/// <summary>Rules of the mine war; the first row counts.</summary>
[Sheet]
public sealed partial class MineWarInfo
{
    [Key] public readonly int Index;
    public readonly short BasicMineral;
    public readonly short LimitPlayer;
    /// <summary>Time after midnight of the server date at which the daily mine war opens.</summary>
    public readonly TimeSpan OpenTime;
    public readonly short OpenReadyTime;
    public readonly short StartSurrenWaitTime;
    /// <summary>Seconds the mine war lasts from OpenTime.</summary>
    public readonly short PlayTime;
    /// <summary>Mineral goal of each side.</summary>
    public readonly int GoalMineral;
    public readonly float GetMineralRatio;
    public readonly short KillGetMineral;
    public readonly short PlayerZeroSurrenWaitTime;
    public readonly short PlayerZeroSurrenPenaltyTime;
    /// <summary>Seconds until the automatic revive of a fallen player in the mine war.</summary>
    public readonly short RespawnTime;
    /// <summary>BonusCash price of an immediate revive.</summary>
    public readonly short CashRevive;
    /// <summary>Seconds from the end of the war until the automatic exit.</summary>
    public readonly short EndtoOutTime;
    /// <summary>Buff group that marks a downed elite.</summary>
    public readonly int EliteMoribundBuffGroupID;
}
