namespace TBL.PvpHonorBattle;

/// <summary>Notices before the next opening; the longest lead time comes first.</summary>
[Sheet]
public sealed partial class BattleScheduleAlarm
{
    [Key] public readonly int ID;
    /// <summary>Lead time before the next slot opens at which the alarm shows (whole seconds).</summary>
    public readonly TimeSpan StartLeftTime;
    /// <summary>Message popup that announces the slot, with one argument.</summary>
    public readonly int MessagePopupID;
}
