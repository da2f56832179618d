namespace TBL.WorldMap;

/// <summary>Notices before a window closes.</summary>
[Sheet]
public sealed partial class ZoneSchedulerEndAlarm
{
    [Key] public readonly int ID;
    /// <summary>How long before the window's end the alarm fires.</summary>
    public readonly TimeSpan CloseLeftTime;
    /// <summary>Message popup shown.</summary>
    public readonly int MessagePopupID;
}
