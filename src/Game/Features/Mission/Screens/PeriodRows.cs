using DB;
using TBL.Mission;

namespace Game;

/// <summary>The order in which daily and weekly missions are listed: their places in the records have the order of the tables.</summary>
internal static class PeriodRows
{
    private static readonly eDailyMissionGroup[] s_daily =
        [eDailyMissionGroup.Field, eDailyMissionGroup.Dungeon, eDailyMissionGroup.Contents, eDailyMissionGroup.DailyMissionClear];

    private static readonly eMissionObjectType[] s_weekly =
        [eMissionObjectType.Mission_WeeklyField, eMissionObjectType.Mission_WeeklyDungeon, eMissionObjectType.Mission_WeeklyContents, eMissionObjectType.Mission_WeeklyClear];

    public static int Count => s_daily.Length;

    private static DB.game.t_mission_info Missions => RecordHost.Player.mission_info;

    /// <summary>The place in the records that a line of the list shows, or −1.</summary>
    public static int FindDaily(int line) => Array.FindIndex(DailyMission.Array_, row => row.MissionGroup == s_daily[line]);

    /// <inheritdoc cref="FindDaily"/>
    public static int FindWeekly(int line) => Array.FindIndex(WeeklyMission.Array_, row => row.MissionObjectiveType == s_weekly[line]);

    /// <summary>The first line whose reward waits, or −1.</summary>
    public static int FindReward(bool isDaily)
    {
        for (var line = 0; line < Count; line++)
            if (isDaily ? WaitsDaily(FindDaily(line)) : WaitsWeekly(FindWeekly(line))) return line;
        return -1;
    }

    private static bool WaitsDaily(int slot) =>
        slot >= 0 && !Missions.is_reward_daily[slot] && DailyMissionList.Map_.TryGetValue(Missions.daily_mission_list_id[slot], out var row)
        && Missions.daily_mission_progress_count[slot] >= row.Quantity;

    private static bool WaitsWeekly(int slot) =>
        slot >= 0 && !Missions.is_reward_weekly[slot] && WeeklyMission.Map_.TryGetValue(Missions.weekly_mission_id[slot], out var row)
        && Missions.weekly_mission_progress_count[slot] >= row.Quantity;
}
