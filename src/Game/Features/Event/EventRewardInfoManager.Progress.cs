/*
 * Keeps how far the character is in play time and charging events. RefreshInfo takes the recorded
 * values as a base and sets this device's counters to 0; _UpdateTime then counts seconds, and
 * CalculateAccumulationSecond adds base and counter. BeginDay, run by UpdateEventInfo, starts the
 * periods anew.
 */
using DB;
using DB.game;
using TBL.EventReward;
using static Game.EventProgress;

namespace Game;

// What has come together, and the time that is played, which this device counts on by itself.
public sealed partial class EventRewardInfoManager
{
    private static EventProgress Progress => InPlay.Of<EventProgress>();

    /// <summary>Begins with the records of a character.</summary>
    public void RefreshInfo()
    {
        // One moment serves for all three starts, so that day, week, month and total begin level
        // with the recorded base.
        var (progress, now) = (Progress, NetworkDevice.Now);
        (progress.CountedSince, progress.WeekCountedSince, progress.MonthCountedSince) = (now, now, now);
        (progress.DaySeconds, progress.WeekSeconds, progress.MonthSeconds, progress.TotalSeconds) = (0, 0, 0, 0);
        (progress.LastSecond, progress.HasReward) = ((int)Clock.RealTime, false);
        progress.PlayTime.Clear();
        foreach (var held in RecordHost.Player.event_playtime) progress.PlayTime[held.seasonal_play_time_id] = new Entry(held.accumulate_second, held.continue_index);
        progress.Charging.Clear();
        // The clearing before this is needed, since the call only adds or overwrites entries and
        // removes none.
        SetCumulativeChargingInfo(RecordHost.Player.event_charging_cash);
        DecideNotice();
    }

    /// <summary>
    /// Merges by id: entries that the list does not name stay as they are, and null changes
    /// nothing.
    /// </summary>
    public void SetCumulativeChargingInfo(List<t_event_cumulative_charging>? changedInfoList_)
    {
        foreach (var held in changedInfoList_ ?? []) Progress.Charging[held.seasonal_cumulative_charging_id] = new Entry(held.accumulate_value, held.reward_list_no);
    }

    /// <summary>A reward of play time was taken.</summary>
    public void SetSeasonalPlayerTimeContinueIndex(int eventGroupID_)
    {
        if (RecordHost.Player.event_playtime.Find(held => held.seasonal_play_time_id == eventGroupID_) is not { } held) return;
        // A known entry keeps its seconds and changes only the count of rewards. The counters run
        // on from that base, so a newer recorded sum could count the same seconds twice.
        Progress.PlayTime[eventGroupID_] = Progress.PlayTime.TryGetValue(eventGroupID_, out var known)
            ? known with { Taken = held.continue_index }
            : new Entry(held.accumulate_second, held.continue_index);
    }

    /// <summary>How many rewards of play time were taken.</summary>
    public int GetSeasonalPlayerTimeContinueIndex(int eventGroupID_) => Progress.PlayTime.GetValueOrDefault(eventGroupID_).Taken;

    /// <summary>
    /// An id without an entry yields the default entry, so 0 rewards taken.
    /// </summary>
    public int GetCumulativeChargingContinueIndex(int eventGroupID_) => Progress.Charging.GetValueOrDefault(eventGroupID_).Taken;

    public double GetCumulativeChargingAccumulateValue(int eventGroupID_) => Progress.Charging.GetValueOrDefault(eventGroupID_).Value;

    /// <summary>How long the character has played in the present period of an event.</summary>
    public int CalculateAccumulationSecond(eEventResetType resetType_, int eventGroupID_)
    {
        var progress = Progress;
        // DateTime.MaxValue switches off the correction below, as no event starts later than that.
        var (counted, since) = resetType_ switch
        {
            eEventResetType.Day => (progress.DaySeconds, DateTime.MaxValue),
            eEventResetType.Week => (progress.WeekSeconds, progress.WeekCountedSince),
            eEventResetType.Month => (progress.MonthSeconds, progress.MonthCountedSince),
            eEventResetType.Total => (progress.TotalSeconds, progress.CountedSince),
            _ => (0, DateTime.MaxValue),
        };
        // What was played before the event began does not count.
        if (FindRunning(eEventRewardType.SeasonalPlayTimeReward, eventGroupID_) is { } info && info.event_start_time > since)
            counted -= (int)(info.event_start_time - since).TotalSeconds;
        // With 600 recorded seconds, 3600 counted since 10:00 and an event that began at 10:20,
        // 1200 are taken off and 3000 remain. The floor of 0 covers an event that starts later
        // than what was counted.
        return Math.Max(0, (int)progress.PlayTime.GetValueOrDefault(eventGroupID_).Value + counted);
    }

    /// <summary>
    /// Null if the kind has no row, the list is not known yet, or no running event uses this group.
    /// </summary>
    private static DB.account.t_event_manage_info? FindRunning(eEventRewardType kind, int eventGroupID_)
    {
        if (FindType(kind) is not { } row || Events.Running is not { } running) return null;
        foreach (var info in running)
            if (info.event_type_id == row.EventTypeID && info.ref_event_id == eventGroupID_) return info;
        return null;
    }

    private void _UpdateTime()
    {
        var progress = Progress;
        // Runs each frame, but goes on only when the whole second has changed, and not before
        // RefreshInfo has set CountedSince.
        if (progress.CountedSince == default || (int)Clock.RealTime is var second && second == progress.LastSecond) return;
        progress.LastSecond = second;
        progress.DaySeconds++;
        progress.WeekSeconds++;
        progress.MonthSeconds++;
        progress.TotalSeconds++;
        // Once HasReward is set, the check and the signal are skipped until RefreshHasReward works
        // it out again, so listeners are not told each second.
        if (progress.HasReward || !HasPlayTimeReward()) return;
        progress.HasReward = true;
        Tell(QXEventTriggerType.EventInfoChanged);
    }

    /// <summary>
    /// UpdateEventInfo calls this before it refreshes the list, so FindRunning still sees the
    /// events that ran until now.
    /// </summary>
    private static void BeginDay()
    {
        var (progress, now) = (Progress, NetworkDevice.Now);
        progress.DaySeconds = 0;
        // The keys are copied because the loop writes to the dictionary. The default entry clears
        // seconds and rewards taken alike, so the steps of the event can be earned again.
        foreach (var id in progress.PlayTime.Keys.ToArray())
            if (FindRunning(eEventRewardType.SeasonalPlayTimeReward, id) != null && SeasonalPlayTime.Map_.GetValueOrDefault(id) is { } row && BeginsOn(row.PlayTimeAccumulationType, now)) progress.PlayTime[id] = default;
        foreach (var id in progress.Charging.Keys.ToArray())
            if (FindRunning(eEventRewardType.SeasonalCumulativeCharging, id) != null && SeasonalCumulativeCharging.Map_.GetValueOrDefault(id) is { } row && BeginsOn(row.ChargingAccumulationResetType, now)) progress.Charging[id] = default;
        // On a Tuesday the 5th only the day counter restarts; on a Monday the 1st, week and month
        // do too. The total runs on.
        if (BeginsOn(eEventResetType.Week, now)) (progress.WeekSeconds, progress.WeekCountedSince) = (0, now);
        if (BeginsOn(eEventResetType.Month, now)) (progress.MonthSeconds, progress.MonthCountedSince) = (0, now);
    }

    private static bool BeginsOn(eEventResetType period, DateTime day) => period switch
    {
        eEventResetType.Day => true,
        eEventResetType.Week => day.DayOfWeek == DayOfWeek.Monday,
        eEventResetType.Month => day.Day == 1,
        _ => false,
    };
}
