namespace TBL.PvpHonorBattle;

/// <summary>Notices during a match.</summary>
[Sheet]
public sealed partial class BattleTimeAlarm
{
    [Key] public readonly int ID;
    /// <summary>Remaining match time at which the notice shows (minutes and whole seconds, under one hour).</summary>
    public readonly TimeSpan AlarmTime;
    /// <summary>Message id of the notice text, a format with {0} the minutes and {1} the seconds of AlarmTime.</summary>
    public readonly int DescID;
    /// <summary>Seconds after which the notice hides itself.</summary>
    public readonly int AutoDestroyTime;
}
