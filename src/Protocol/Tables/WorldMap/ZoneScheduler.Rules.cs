namespace TBL.WorldMap;

public sealed partial class ZoneScheduler
{
    /// <summary>When the zone can be entered in the week, from Sunday to Saturday, in which a moment lies.</summary>
    public IEnumerable<(DateTime Opens, DateTime Closes)> WindowsAround(DateTime now)
    {
        var sunday = now.Date.AddDays(-(int)now.DayOfWeek);
        for (var i = 0; i < OpenDayOfWeek.Length; i++)
        {
            if (OpenDayOfWeek[i] is < eDayOfWeek.Sunday or > eDayOfWeek.Saturday) continue;
            var opens = sunday.AddDays((int)OpenDayOfWeek[i] - (int)eDayOfWeek.Sunday) + OpenTime[i];
            yield return (opens, opens + MaintainTime[i]);
        }
    }

    /// <summary>Whether a zone can be entered at a moment. Those without a ticket always can.</summary>
    public static bool IsOpen(Zone zone, DateTime now) => HasStayedOpen(zone, now, now);

    /// <summary>Whether a zone has not closed between two moments.</summary>
    public static bool HasStayedOpen(Zone zone, DateTime since, DateTime now) => !zone.NeedTicket
        || Map_.TryGetValue(zone.ZoneID, out var schedule) && schedule.WindowsAround(now).Any(window => window.Opens <= since && now <= window.Closes);
}
