/*
 * Compares mission progress in the player's records with the quantities in the tables, so waiting
 * rewards need no marks. Only the arrival of new missions is remembered: in New.HasMissions during
 * play, and on the device as the time they were last seen, from which SetInfo decides at the next
 * start.
 */
using DB;
using DB.game;
using TBL.Mission;
using static Game.GameNotificationType;
using static Game.QXEventTriggerType;

namespace Game;

// Missions whose reward waits, and the new ones of each day.
public static partial class GameNotificationManager
{
    private static t_mission_info Missions => RecordHost.Player.mission_info;

    /// <param name="value_">True when a day has brought new missions, false when the player has seen them.</param>
    public static void UpdateMissionRefreshInfo(bool value_)
    {
        New.HasMissions = value_;
        // Only seeing the missions is stored. After a restart, unseen ones are found again from
        // the older time.
        if (!value_) KeepTime(MissionNoti);
        Tell(MissionRefresh);
    }

    /// <param name="checkRefresh_">New missions count, too.</param>
    public static bool ShowMissionNotification(bool checkRefresh_) =>
        checkRefresh_ && New.HasMissions || ShowDailyMissionNotification() || ShowWeeklyMissionNotification() || ShowRepeatMissionNotification()
        || IsMonthlyStepDone();

    public static bool ShowDailyMissionNotification() => HasReward(
        Missions.daily_mission_list_id, Missions.daily_mission_progress_count, Missions.is_reward_daily,
        static id => DailyMissionList.Map_.GetValueOrDefault(id)?.Quantity);

    public static bool ShowWeeklyMissionNotification() => HasReward(
        Missions.weekly_mission_id, Missions.weekly_mission_progress_count, Missions.is_reward_weekly,
        static id => WeeklyMission.Map_.GetValueOrDefault(id)?.Quantity);

    public static bool ShowRepeatMissionNotification() => HasReward(
        Missions.repeat_mission_list_id, Missions.repeat_mission_progress_count, Missions.is_reward_repeat,
        static id => RepeatMissionList.Map_.GetValueOrDefault(id)?.Quantity);

    /// <summary>
    /// The three arrays run in parallel by index. A mission without a table row has a null
    /// quantity, and comparing with null is false, so it never shows a dot.
    /// </summary>
    private static bool HasReward(int[] missions, int[] progress, bool[] isRewarded, Func<int, int?> quantityOf)
    {
        for (var i = 0; i < missions.Length; i++)
            if (!isRewarded[i] && progress[i] >= quantityOf(missions[i])) return true;
        return false;
    }

    /// <summary>
    /// reward_monthly_index is the step to be taken next; once it reaches the length of RewardID,
    /// all are taken. That check must precede the read of Quantity.
    /// </summary>
    private static bool IsMonthlyStepDone() =>
        MonthlyMission.Map_.TryGetValue(Missions.monthly_mission_id, out var month) && Missions.reward_monthly_index < month.RewardID.Length
        && Missions.monthly_mission_progress_count >= month.Quantity[Missions.reward_monthly_index];

    /// <summary>
    /// The day number catches midnight, even 20 minutes apart; the whole days catch the same number
    /// a month later, such as 5 March and 5 April.
    /// </summary>
    private static bool IsFromEarlierDay(DateTime seen) => NetworkDevice.Now is var now && (now.Day != seen.Day || (int)(now - seen).TotalDays >= 1);
}
