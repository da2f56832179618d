namespace TBL.PvpHonorBattle;

/// <summary>Notices before the next opening; the longest lead time comes first.</summary>
[Sheet]
public sealed partial class BattleScheduleAlarm
{
    [Key] public readonly int ID;
    public readonly TimeSpan StartLeftTime;
    public readonly int MessagePopupID;
}
