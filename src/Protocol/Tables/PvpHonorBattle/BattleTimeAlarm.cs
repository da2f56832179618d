namespace TBL.PvpHonorBattle;

/// <summary>Notices during a match.</summary>
[Sheet]
public sealed partial class BattleTimeAlarm
{
    [Key] public readonly int ID;
    public readonly TimeSpan AlarmTime;
    public readonly int DescID;
    public readonly int AutoDestroyTime;
}
