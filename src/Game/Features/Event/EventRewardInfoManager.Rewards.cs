/*
 * Decides whether a reward can be taken, by comparing the character's records and progress with
 * the steps in the event tables. RefreshHasReward stores the answer for all running events in
 * Progress, where the count of seconds reads it; the play time check is also run from there.
 */
using DB;
using TBL.EventReward;

namespace Game;

// Whether rewards wait.
public sealed partial class EventRewardInfoManager
{
    public void RefreshHasReward() => Progress.HasReward = HasReward();

    /// <summary>An event's reward waits.</summary>
    public bool HasReward()
    {
        // An event whose type is missing from the table is passed over, and the first waiting
        // reward ends the search.
        foreach (var info in Events.Running ?? [])
            if (EventType.Map_.TryGetValue(info.event_type_id, out var row) && HasReward(row.EventRewardEnum, info.event_id, info.ref_event_id)) return true;
        return false;
    }

    /// <param name="eventGroupID_">The row of the event's own table; below 0 for that of the event.</param>
    public bool HasReward(eEventRewardType eventRewardType_, EventId eventID_, int eventGroupID_)
    {
        // If the event is not among the running ones, the group stays negative.
        var group = eventGroupID_ < 0 && GetEventInfo(eventID_) is { } info ? info.ref_event_id : eventGroupID_;
        return eventRewardType_ switch
        {
            eEventRewardType.FirstChargingReward => RecordHost.Player.event_first_purchase.Find(held => held.first_charging_id == group) is { is_purchase: true, is_reward: false },
            eEventRewardType.DefaultLevelUpPackage => HasLevelUpReward(group),
            eEventRewardType.SeasonalAttendanceReward => HasAttendanceReward(group),
            eEventRewardType.SeasonalPlayTimeReward => HasPlayTimeReward(group),
            eEventRewardType.SeasonalCumulativeCharging => HasChargingReward(group),
            _ => false,
        };
    }

    /// <summary>Whether today's reward can still be taken after the last one.</summary>
    internal static bool IsNewDay(DateTime last) => NetworkDevice.Now is var now && (now.Day != last.Day || (now - last).Days >= 1);

    /// <summary>
    /// The number of steps taken is also the index of the next: with reward_step 2, the third
    /// step's NeedLevel decides. Without a record nothing waits.
    /// </summary>
    private static bool HasLevelUpReward(int group) =>
        RecordHost.Player.event_level_up.Find(held => held.default_level_up_package_id == group) is { } held
        && DefaultLevelUpPackage.Map_.GetValueOrDefault(group)?.Steps.ElementAtOrDefault(held.reward_step) is { } next && RecordHost.Player.character.level >= next.NeedLevel;

    private static bool HasAttendanceReward(int group)
    {
        // No record means that no day was taken yet, so the first reward waits.
        if (RecordHost.Player.event_attendance.Find(held => held.seasonal_attendance_id == group) is not { } held) return true;
        // With 7 steps, a continue_index of 7 means all are taken. A missing row counts as 0
        // steps.
        return held.continue_index < (SeasonalAttendance.Map_.GetValueOrDefault(group)?.Steps.Length ?? 0) && IsNewDay(held.date);
    }

    /// <summary>
    /// The whole sum charged is compared with the next step's value; taking a reward deducts
    /// nothing here.
    /// </summary>
    private bool HasChargingReward(int group) =>
        SeasonalCumulativeCharging.Map_.GetValueOrDefault(group)?.Steps.ElementAtOrDefault(GetCumulativeChargingContinueIndex(group)) is { } next
        && GetCumulativeChargingAccumulateValue(group) >= next.ChargingAccumulationValue;

    /// <summary>Is asked each second, so it allocates nothing.</summary>
    private bool HasPlayTimeReward()
    {
        if (FindType(eEventRewardType.SeasonalPlayTimeReward) is not { } row || Events.Running is not { } running) return false;
        foreach (var info in running)
            if (info.event_type_id == row.EventTypeID && HasPlayTimeReward(info.ref_event_id)) return true;
        return false;
    }

    private bool HasPlayTimeReward(int group)
    {
        if (!SeasonalPlayTime.Map_.TryGetValue(group, out var row)) return false;
        var next = GetSeasonalPlayerTimeContinueIndex(group);
        // The bounds check must come first, as it guards the index: with 3 steps and 3 taken,
        // Steps[3] is not read.
        return next < row.Steps.Length && CalculateAccumulationSecond(row.PlayTimeAccumulationType, group) >= row.Steps[next].Seconds;
    }
}
