namespace TBL.PvpHonorBattle;

/// <summary>Notices before the next opening; the longest lead time comes first.</summary>
[Sheet]
public sealed partial class BattleScheduleAlarm
{
    [Key] public readonly int ID;
    public readonly TimeSpan StartLeftTime; // lead time before the next slot opens at which the alarm shows (whole seconds)
    public readonly int MessagePopupID; // message popup that announces the slot, with one argument
}
