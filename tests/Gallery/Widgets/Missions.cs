/*
 * Builds the mission and achievement exhibits on records written into the shared
 * RecordHost.Player. Missions.Start goes through Quests.Start, reads the contents table, calls
 * Fill and returns the UIManager on which an exhibit opens its page. AchievementGroup opens a
 * world page first and then calls Fill alone. In both paths the records are written before the
 * page or tooltip that shows them is opened.
 */
using DB;
using DB.game;
using Game;
using TBL.AchievementTable;
using TBL.Mission;

namespace Gallery.Widgets;

[Exhibit("missions", "What there is to do today, and what a month of it brings")]
internal static class MissionPage
{
    public static void Build(Stage stage) => Missions.Start(stage).OpenUIScene<UIMissionPage>();
}

[Exhibit("missions-repeated", "Missions that come again, one of them later")]
internal static class RepeatedMissions
{
    public static void Build(Stage stage)
    {
        var page = Missions.Start(stage).OpenUIScene<UIMissionPage>()!;
        // The enum value serves as an index into the toggles found under the page, so their order
        // has to match MissionTabType.
        page.Owner.GetComponentsInChildren<Engine.UI.Toggle>()[(int)UIMissionPage.MissionTabType.Repeat].IsOn = true;
    }
}

[Exhibit("mission-change", "Another mission for a price")]
internal static class MissionChange
{
    public static void Build(Stage stage) => Missions.Start(stage).OpenUIScene<UIMissionPage>()!.OnClickChangeCallBack(1, eCostType.Gold, 100);
}

[Exhibit("achievements", "What one has done, and what it gives")]
internal static class AchievementPage
{
    public static void Build(Stage stage) => Missions.Start(stage).OpenUIScene<UIAchievePage>();
}

[Exhibit("achievement-group", "Achievements over the world, and one group of them")]
internal static class AchievementGroup
{
    public static void Build(Stage stage)
    {
        var page = WorldPages.Open<UIHuntFieldHUD>(stage, gameMode: 2);
        // Fill is enough here: WorldPages.Open has already run Client.Start, and Missions.Start
        // would run it again.
        Missions.Fill();
        var group = TBL.ClientOnlyTable.EventHUD.Array_[0];
        Global.UIManager.OpenUI<UI_AchievementTooltip>(false)!.Init(page.Transform, group, static _ => { });
    }
}

internal static class Missions
{
    public static UIManager Start(Stage stage)
    {
        var screens = Quests.Start(stage);
        Client.Read<TBL.ContentsTable.Loader>();
        Fill();
        return screens;
    }

    public static void Fill()
    {
        Client.Read<TBL.Mission.Loader>();
        Client.Read<TBL.AchievementTable.Loader>();
        Client.Read<TBL.RewardTable.Loader>();
        Client.Read<TBL.Title.Loader>();
        Client.Read<TBL.ExpTable.Loader>();
        // The clock is fixed before TimeManager starts and before the repeat reward time below is
        // worked out from it.
        NetworkDevice.SetNow(new DateTime(2026, 12, 27, 18, 20, 0));
        Global.TimeManager.Initialize();
        var player = RecordHost.Player;
        (player.character.class_type, player.character.level) = (eCharacterClassType.Varnoth, 9);
        player.cost = [new t_cost { type = eCostType.Gold, value = 2300 }];
        // Covers the different states: 101 and 201 are completed without is_reward, 106 has both
        // flags, and 102 and 103 are still being counted.
        player.achievement =
        [
            new t_achievement { achievement_id = 101, count = 140, is_completed = true },
            new t_achievement { achievement_id = 102, count = 31 },
            new t_achievement { achievement_id = 103, count = 2, level = 1 },
            new t_achievement { achievement_id = 106, count = 1, is_completed = true, is_reward = true },
            new t_achievement { achievement_id = 201, count = 9, is_completed = true },
        ];
        var held = player.mission_info;
        held.daily_mission_id = [.. DailyMission.Array_.Select(static row => (int)row.DailyMissionID)];
        // Keeps the order of daily_mission_id, so both lists agree by position. Each place takes
        // the first list row of its MissionGroup, and First throws if a group has none.
        held.daily_mission_list_id = [.. DailyMission.Array_.Select(static place => DailyMissionList.Array_.First(row => row.MissionGroup == place.MissionGroup).DailyMissionListID)];
        (held.daily_mission_progress_count, held.is_reward_daily) = ([30, 1, 2, 1], [false, true, false, false]);
        held.weekly_mission_id = [.. WeeklyMission.Array_.Select(static row => row.WeeklyMissionID)];
        held.weekly_mission_progress_count = [3, 5, 2, 0];
        held.repeat_mission_id = [.. RepeatMission.Array_.Select(static row => (int)row.RepeatMissionID)];
        // Takes four rows at most, to match the four progress counts and four reward flags set
        // next.
        held.repeat_mission_list_id = [.. RepeatMissionList.Array_.Take(4).Select(static row => row.RepeatMissionID)];
        (held.repeat_mission_progress_count, held.is_reward_repeat) = ([4, 8, 0, 0], [false, false, true, false]);
        // Index 2 is the repeat mission whose reward flag is true. With the clock at 18:20 its
        // last reward falls at 18:16.
        held.repeat_last_reward_time[2] = NetworkDevice.Now.AddMinutes(-4);
        (held.monthly_mission_id, held.monthly_mission_progress_count, held.reward_monthly_index) = (1, 11, 1);
        // Runs last, when the repeat missions and their reward time are in the player's record.
        Global.RepeatMissionManager.Initialize();
    }
}
