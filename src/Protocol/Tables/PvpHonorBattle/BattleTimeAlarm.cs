namespace TBL.PvpHonorBattle;

/// <summary>Notices during a match.</summary>
[Sheet]
public sealed partial class BattleTimeAlarm
{
    [Key] public readonly int ID;
    public readonly TimeSpan AlarmTime; // remaining match time at which the notice shows (minutes and whole seconds, under one hour)
    public readonly int DescID; // message id of the notice text, a format with {0} the minutes and {1} the seconds of AlarmTime
    public readonly int AutoDestroyTime; // seconds after which the notice hides itself
}
