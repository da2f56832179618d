using DB.game;
using TBL.EventReward;

namespace Service;

/// <summary>
/// How far a character is in the events that run. Seasons, days, weeks and months begin anew when somebody first asks in them, so
/// nothing has to happen at midnight.
/// </summary>
internal sealed partial class Events(Deed deed, Hand hand)
{
    private readonly EventSeason[] _running = EventSeason.At(deed.Now);

    private PCTables Held => hand.Tables;

    /// <summary>The character comes to play: from now on its time counts.</summary>
    public void Begin() => Renew(hasPlayed: false);

    /// <summary>Counts the time that was played since it was last counted, and begins anew what is due.</summary>
    public void Renew() => Renew(hasPlayed: true);

    private static DateTime BeginOf(eEventResetType period, DateTime now) => period switch
    {
        eEventResetType.Day => now.Date,
        eEventResetType.Week => now.Date.AddDays(-(((int)now.DayOfWeek + 6) % 7)),
        eEventResetType.Month => new DateTime(now.Year, now.Month, 1),
        _ => default,
    };

    private void Renew(bool hasPlayed)
    {
        foreach (var season in _running)
            if (season.Kind == eEventRewardType.SeasonalAttendanceReward)
                Held.event_attendance.RemoveAll(held => held.seasonal_attendance_id == season.Row.RefEventID && held.date < season.Begin);
        foreach (var charged in Held.event_charging_cash)
            if (charged.update_date < BeginOf(eEventRewardType.SeasonalCumulativeCharging, charged.seasonal_cumulative_charging_id, charged.reset_type))
                (charged.accumulate_value, charged.reward_list_no) = (0, 0);
        foreach (var row in SeasonalPlayTime.Array_) CountTime(row, hasPlayed);
    }

    /// <summary>Events that do not run yet have a record, too, so that it is known from when on somebody played when they begin.</summary>
    private void CountTime(SeasonalPlayTime row, bool hasPlayed)
    {
        var held = Held.event_playtime.Find(held => held.seasonal_play_time_id == row.SeasonalPlayTimeID);
        if (held == null) Held.event_playtime.Add(held = new t_event_playtime { seasonal_play_time_id = row.SeasonalPlayTimeID, reset_type = row.PlayTimeAccumulationType, update_date = deed.Now });
        var begin = BeginOf(eEventRewardType.SeasonalPlayTimeReward, row.SeasonalPlayTimeID, row.PlayTimeAccumulationType);
        if (held.update_date < begin) (held.accumulate_second, held.continue_index, held.update_date) = (0, 0, begin);
        if (!hasPlayed)
        {
            held.update_date = deed.Now;
            return;
        }
        var seconds = Math.Max(0, (int)(deed.Now - held.update_date).TotalSeconds);
        held.accumulate_second += seconds;
        held.update_date = held.update_date.AddSeconds(seconds);
    }

    /// <summary>From when on an event counts what it counts.</summary>
    private DateTime BeginOf(eEventRewardType kind, int row, eEventResetType period)
    {
        var (season, now) = (FindSeason(kind, row)?.Begin ?? default, BeginOf(period, deed.Now));
        return season > now ? season : now;
    }

    private EventSeason? FindSeason(eEventRewardType kind, int row) => Array.Find(_running, season => season.Kind == kind && season.Row.RefEventID == row);
}
