namespace TBL.WorldMap;

/// <summary>Notices before a window closes.</summary>
[Sheet]
public sealed partial class ZoneSchedulerEndAlarm
{
    [Key] public readonly int ID;
    public readonly TimeSpan CloseLeftTime;
    public readonly int MessagePopupID;
}
