/*
 * Feeds changed mission and achievement tables to the client and checks what the viewer, the
 * notice line, the pages and the reward notification make of them. Count and Tell build a change
 * set for missions or achievements, and Merge hands it to the data manager and runs three frames
 * before a test looks at the result. Time is moved by setting the network clock, and other waits
 * run frames until a condition holds. The player's level is written straight into the record, so a
 * test that needs the game to react to it raises the level event itself.
 */
using DB;
using DB.game;
using Engine.UI;
using Game.Tests.Features.Map;
using Game.Tests.Ui;
using TBL.Mission;
using ZozivuVIR;
using static ZozivuVIR.eDirtyFlag;

namespace Game.Tests.Features.Mission;

/// <summary>What a player sees of missions and achievements while the servers count them.</summary>
public sealed class MissionTests : MapHost
{
    private const int Kills = 101, Wicklings = 102, Levels = 201, Quests = 202, Potions = 206;
    private const int LevelOfPage = 7;

    private static RepeatMissionManager Waiting => Global.RepeatMissionManager;

    /// <summary>
    /// Looked up anew at each use and expected to be there. Where the HUD may be missing for a
    /// while, as during a change of world, a test has to ask for it with a null check instead.
    /// </summary>
    private static UIQuestNotice Notices => Global.UIManager.FindChildHUD<UIQuestNotice>(eHUDName.QuestNotice)!;

    private static UISimpleAchieveViewer Viewer => Scenes.FindComponent<UISimpleAchieveViewer>()!;

    /// <summary>
    /// Null as long as no mission reward is announced, which is what the reward test compares
    /// before and after the level is reached.
    /// </summary>
    private static GuideNotifyBaseData? Notice => Global.GuideNotificationManager.FindNotification(eGuideNotifyType.MissionReward, 0);

    [Fact]
    public void A_mission_waits_for_the_next_one_also_when_its_reward_shows_only_after_the_answer()
    {
        // A fixed clock makes the waiting time predictable, since it is counted from the reward
        // time that is written below.
        NetworkDevice.SetNow(new DateTime(2031, 5, 17, 12, 0, 0));
        var mission = RepeatMissionList.Array_[0];
        Count(missions => missions.repeat_mission_list_id[0] = mission.RepeatMissionID);
        Waiting.RefreshRepeatMissionInfo();
        Assert.False(Waiting.GetWaitingValue(0));

        Count(missions => (missions.is_reward_repeat[0], missions.repeat_last_reward_time[0]) = (true, NetworkDevice.Now));
        // The remaining time may follow the merged row some frames later, so the test waits for it
        // before it checks the value.
        FramesUntil(() => Waiting.GetWaitingRemainSecond(0) > 0);
        Assert.True(Waiting.GetWaitingValue(0));
        // The reward was taken at the current time, so almost the whole RepeatTime must be left.
        // The ten seconds below it leave room for time that passes while frames run.
        Assert.InRange(Waiting.GetWaitingRemainSecond(0), mission.RepeatTime - 10, mission.RepeatTime);
        // The wait began no later than now, so a whole RepeatTime from here lies at or beyond its
        // end.
        NetworkDevice.SetNow(NetworkDevice.Now.AddSeconds(mission.RepeatTime));
        FramesUntil(() => Waiting.GetWaitingRemainSecond(0) == 0);

        // The next mission has come.
        Count(missions => missions.is_reward_repeat[0] = false);
        Assert.False(Waiting.GetWaitingValue(0));
        // An index of -1 must give false and an index of 4 zero seconds, and neither may throw.
        Assert.Equal((false, 0), (Waiting.GetWaitingValue(-1), Waiting.GetWaitingRemainSecond(4)));
    }

    [Fact]
    public void What_is_done_is_told_once_and_the_next_thing_to_do_takes_its_place()
    {
        Assert.Equal(["Reach level 5", "Defeat 100 monsters"], Texts(Viewer));
        Tell(new t_achievement { achievement_id = Kills, count = 100, is_completed = true });
        Assert.Contains("Achievement: Broom of the Flats", Texts(Notices));
        Tell(new t_achievement { achievement_id = Wicklings, count = 1 });
        // One count for the Wicklings is progress and no completion, so the line about the Broom
        // of the Flats must still be the only one and must not come twice.
        Assert.Single(Texts(Notices), text => text.StartsWith("Achievement", StringComparison.Ordinal));

        // Later steps do not bring back what was claimed.
        Tell(new t_achievement { achievement_id = Kills, count = 100, level = 1 });
        Assert.Equal(["Reach level 5", "Defeat 50 Wicklings"], Texts(Viewer));
        // Three rows arrive in one merge. The step in Levels takes "Reach level 5" away, the
        // Wicklings move up to the first place and the gold fills the second. Quests and Potions
        // have moved on too and must not turn up.
        Tell(new t_achievement { achievement_id = Levels, level = 1 }, new t_achievement { achievement_id = Quests, level = 2 }, new t_achievement { achievement_id = Potions, level = 1 });
        Assert.Equal(["Defeat 50 Wicklings", "Earn 5,000 gold"], Texts(Viewer));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_is_done_behind_a_page_is_told_over_the_world(bool leaves)
    {
        const int SecondsOfNotice = 3;
        Global.UIManager.OpenUIScene<UIAchievePage>();
        Tell(new t_achievement { achievement_id = Kills, count = 100, is_completed = true });
        // That is (3 + 1) * 60 = 240 frames, a second more than a notice lasts at sixty frames a
        // second. A notice that ran down unseen behind the page would be gone by now.
        Frames((SecondsOfNotice + 1) * 60);
        // Both ways off the page are tried: through a join into another world, which takes the HUD
        // through a loading, and by closing the page over the same world.
        if (leaves) Main.Instance.RequestJoinWorld(eWorldType.Town, UpperTown, 0, 0);
        else Global.UIManager.CloseScene(false, false);
        // The HUD is fetched again in each frame because it may be missing or replaced while the
        // world changes.
        FramesUntil(static () => Global.UIManager.FindChildHUD<UIQuestNotice>(eHUDName.QuestNotice).Live() is { } notices && Texts(notices).Contains("Achievement: Broom of the Flats"));
        // The text must have been found with the loading screen already gone, or the player could
        // have missed it.
        Assert.False(Global.UIManager.IsLoadingProgress());
    }

    [Fact]
    public void A_reward_is_noticed_once_its_page_is_open()
    {
        // One level short of the page, at 6, a finished mission must stay unannounced.
        RecordHost.Player.character.level = LevelOfPage - 1;
        var mission = RepeatMissionList.Array_[0];
        // Progress equal to Quantity makes the mission complete, so only the level still holds the
        // notice back.
        Count(missions => (missions.repeat_mission_list_id[0], missions.repeat_mission_progress_count[0]) = (mission.RepeatMissionID, mission.Quantity));
        Assert.Null(Notice);
        RecordHost.Player.character.level = LevelOfPage;
        // Writing the level into the record tells nobody, so the event that lets the notice be
        // judged again is raised by hand.
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.PlayerLevelup, LevelOfPage);
        Assert.NotNull(Notice);
    }

    [Fact]
    public void The_page_is_explained_when_it_is_first_opened_and_only_then()
    {
        RecordHost.Player.character.level = LevelOfPage;
        // Has to be written before Initialize, so that the tutorial manager finds it when it
        // starts.
        Preferences.SetInt(TutorialInfoManager.PreferencesKey, 1);
        ContentsTutorialManager.Initialize();
        var mission = RepeatMissionList.Array_[0];
        // A finished repeat mission would draw the page to its Repeat tab, as the second opening
        // shows. The first opening must go to Daily in spite of it.
        Count(missions => (missions.repeat_mission_list_id[0], missions.repeat_mission_progress_count[0]) = (mission.RepeatMissionID, mission.Quantity));
        // What is explained is seen, although a reward waits elsewhere.
        Assert.Equal(UIMissionPage.MissionTabType.Daily, Global.UIManager.OpenUIScene<UIMissionPage>()!.tabType);
        Assert.NotNull(Global.UIManager.GetUI<UIContentsTutorialWidget>());
        // The explanation has two pages. Each gets 45 frames to come up before the key is pressed.
        for (var page = 0; page < 2; page++)
        {
            Frames(45);
            Hand.Press(Key.Space);
        }
        FramesUntil(() => Global.UIManager.GetUI<UIContentsTutorialWidget>() == null);
        Global.UIManager.CloseScene(false, true);
        // The page has to be gone first, or the next call would not count as a second opening.
        FramesUntil(() => Global.UIManager.GetCurScene() is not UIMissionPage);
        Assert.Equal(UIMissionPage.MissionTabType.Repeat, Global.UIManager.OpenUIScene<UIMissionPage>()!.tabType);
        Assert.Null(Global.UIManager.GetUI<UIContentsTutorialWidget>());
    }

    [Fact]
    public void The_missions_of_a_new_day_are_asked_for_again_when_nobody_answered()
    {
        RecordHost.Player.character.level = LevelOfPage;
        Global.TimeManager.Initialize();
        // An hour past the midnight that Initialize worked out, the day has changed. The wait
        // below ends once the manager has set its midnight ahead of the clock again.
        NetworkDevice.SetNow(Global.TimeManager.midnightDateTime.AddHours(1));
        FramesUntil(() => Global.TimeManager.midnightDateTime > NetworkDevice.Now);
        // Closed before the page opens, so that whatever the page asks for stays unanswered.
        Global.NetworkDevice.CloseMultiServerSafe();
        Global.UIManager.OpenUIScene<UIMissionPage>();
        FramesUntil(() => !GameNotificationManager.ShowNotification(GameNotificationType.MissionNoti));
        Frames(3);
        // True means that the refresh was still marked as due, so an unanswered request has not
        // used it up.
        Assert.True(Global.TimeManager.RemoveFlagsWhenNeedToRefresh(ContentsRefreshFlag.RefreshMission));
    }

    [Fact]
    public void What_is_reached_while_the_shop_lies_over_the_page_can_be_claimed_afterwards()
    {
        var page = Global.UIManager.OpenUIScene<UIAchievePage>()!;
        page.SelectAchievement(eAchievementCategory.Battle, -1);
        // The row is taken before the page is hidden and looked at again after its return, so the
        // page has to bring this very row up to date.
        var kills = page.Owner.GetComponentsInChildren<AchieveSlot>().Find(static row => Texts(row).Contains("Broom of the Flats"))!;
        page.ForceHide();
        Tell(new t_achievement { achievement_id = Kills, count = 100, is_completed = true });
        page.RestoreFromForceHidden();
        Assert.True(Find(kills, "BtnClaim")!.GetComponent<Button>()!.Interactable);
    }

    private void Count(Action<t_mission_info> change)
    {
        // The change is made on a copy of the whole mission row. Fields that a test doesn't touch
        // keep their values, and the player's own row stays as it was until the merge, so old and
        // new can be told apart.
        var changes = PCTables.Create();
        changes.mission_info = RecordHost.Player.mission_info.CopyTable()!;
        change(changes.mission_info);
        changes.mission_info.eflag = UPDATE;
        Merge(changes);
    }

    private void Tell(params t_achievement[] rows)
    {
        var changes = PCTables.Create();
        // The flag depends on what the player holds: a row with a known achievement_id goes out as
        // UPDATE, another as INSERT. Kills told again after it was merged is therefore an update.
        // The rows passed in are themselves changed here.
        foreach (var row in rows) (row.character_uid, row.eflag) = (RecordHost.Player.character_uid, RecordHost.Player.achievement.Exists(held => held.achievement_id == row.achievement_id) ? UPDATE : INSERT);
        changes.achievement.AddRange(rows);
        Merge(changes);
    }

    private void Merge(PCTables changes)
    {
        // Setting the property is what applies the changes. The frames after it let the displays
        // that follow the data catch up.
        Global.DataManager.GameDataTable = changes;
        Frames(3);
    }
}
