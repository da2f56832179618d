namespace TBL.WorldMap;

/// <summary>Notices before a window closes.</summary>
[Sheet]
public sealed partial class ZoneSchedulerEndAlarm
{
    [Key] public readonly int ID;
    public readonly TimeSpan CloseLeftTime; // how long before the window's end the alarm fires
    public readonly int MessagePopupID; // message popup shown
}
