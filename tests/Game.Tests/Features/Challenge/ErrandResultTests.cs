/*
 * Checks what happens around the end of errands, dungeons, Velmarch floors and tower climbs, where
 * a result competes with other screens, and where levels are gained or movement is held. Tests
 * about screens mostly start with BeginWith, which begins a world and opens its battle page. They
 * then call the page or the world's game manager as a server answer would, and let frames pass,
 * because results open with a delay. The rest begin a world and work on the player directly.
 */
using Engine.UI;
using Game.Tests.World;
using MultiGame;
using OutGame;
using Shared;

namespace Game.Tests.Features.Challenge;

public sealed class ErrandResultTests : PlayHost
{
    /// <summary>A moment after a death the page offers to get up, where one can; that closes all other screens.</summary>
    [Fact]
    public void The_result_stays_open_for_who_has_fallen()
    {
        var page = BeginWith<UIDailyDungeonHUD>(eWorldType.DailyDungeon, 0);
        page.RewardResult(new PVEDailyDungeonGameEnd { result = eGameResult.GameResult_Lose, RewardInfoList = [] });
        // The result does not open at once, and the offer to get up has to come after it for this
        // case.
        FramesUntil(() => Global.UIManager.GetCurScene() is UIDailyDungeonResultPage);
        page.SetActiveReviveWidget(true);
        // The offer itself comes late, so a check without these frames would pass too early.
        Frames(60);
        Assert.IsType<UIDailyDungeonResultPage>(Global.UIManager.GetCurScene());
    }

    /// <summary>His guild's hall may close to him just then.</summary>
    [Fact]
    public void Who_is_refused_on_his_way_home_can_leave_once_more()
    {
        var page = BeginWith<UIDailyDungeonHUD>(eWorldType.DailyDungeon, 0);
        page.RewardResult(new PVEDailyDungeonGameEnd { result = eGameResult.GameResult_Win, RewardInfoList = [] });
        FramesUntil(() => Global.UIManager.GetCurScene() is UIDailyDungeonResultPage);
        var result = (UIDailyDungeonResultPage)Global.UIManager.GetCurScene()!;
        // This record says where the way home leads; the test changes it in place, so the page
        // reads the new values at its next try.
        var way = Global.DataManager.GameDataTable.recent_play_zone;
        way.zone_type = eWorldType.Guild;
        result.OnExit();
        Frames(30);
        Assert.Equal(eWorldType.Guild, way.zone_type);
        // Now the way leads to where the hall's door is.
        way.world_map_id = 1001;
        // The refused first try must not count as already leaving, or this second call would do
        // nothing and the player would be stuck.
        result.OnExit();
        Assert.Equal(eWorldType.Town, way.zone_type);
    }

    /// <summary>The question would lie over the result, and whoever answers it would not read that.</summary>
    [Fact]
    public void Nobody_is_asked_whether_to_leave_an_errand_that_is_over()
    {
        var page = BeginWith<UIDailyDungeonHUD>(eWorldType.DailyDungeon, 0);
        Frames(2);
        page.OnBackButton();
        Assert.True(Global.UIManager.IsAsking);
        // The question from before is still open when the victory arrives, so the result has to
        // take it away as well.
        Level.GetGameMgr<DailyDungeonGameManager>()!.OnGameResult(new PVEDailyDungeonGameEnd { result = eGameResult.GameResult_Win, RewardInfoList = [] });
        Frames(30);
        page.OnBackButton();
        // The back button and the shortcut both lead to the same question, and each has to know
        // that the errand is over.
        page.GetChildHUD<UIShortcutWidget>(eHUDName.Shortcut)!.SetReturnTownPopup();
        FramesUntil(() => Global.UIManager.GetCurScene() is UIDailyDungeonResultPage);
        Assert.False(Global.UIManager.IsAsking);
    }

    /// <summary>One leaves from there, too.</summary>
    [Fact]
    public void What_a_floor_has_brought_takes_the_place_of_the_question_whether_to_leave()
    {
        var page = BeginWith<UIVelmarchHUD>(eWorldType.Velmarch, 1);
        page.OnLevelClear(false, 1, [new RewardInfo()], static () => { });
        // Between the clearing and the reward window the question can still be asked; the window
        // must then close it rather than open beneath it.
        page.OnBackButton();
        Assert.True(Global.UIManager.IsAsking);
        FramesUntil(static () => Global.UIManager.GetUI<UIVelmarchRewardWidget>() is not null);
        Frames(2);
        Assert.False(Global.UIManager.IsAsking);
    }

    /// <summary>The offer to get up closes what is open, also what a climb ends with.</summary>
    [Fact]
    public void Who_lies_there_at_the_top_has_climbed_the_tower()
    {
        var page = BeginWith<UIChallangeTowerHUD>(eWorldType.ChallengeTower, 0);
        // The highest floor is looked up, because winning there ends the climb and brings the
        // result instead of another level.
        var (tower, top) = (Level.GetGameMgr<ChallengeTowerGameManager>()!, TBL.PveChallengeTower.Level.Array_.MaxBy(static level => level.Floor)!);
        tower.OnOpenIntro(top.LevelID, top.RandomEntryID[0], []);
        tower.OnStageClear(new ChallengeTowerStageClear { result = eGameResult.GameResult_Win });
        // The offer is made before the result has opened, so it must not keep the result from
        // appearing.
        page.SetActiveReviveWidget(true);
        FramesUntil(() => Global.UIManager.GetCurScene() is UIChallengeTowerResultScene);
        // Also the levels that were not played are listed.
        Assert.Contains(Global.UIManager.GetCurScene()!.Owner.GetComponentsInChildren<TextGraphic>(), static text => text.Text == "Not reached yet");
    }

    [Fact]
    public void Who_looks_elsewhere_as_a_level_begins_still_reads_which_one_it_is()
    {
        var page = BeginWith<UIChallangeTowerHUD>(eWorldType.ChallengeTower, 0);
        var level = TBL.PveChallengeTower.Level.Array_[0];
        Level.GetGameMgr<ChallengeTowerGameManager>()!.OnOpenIntro(level.LevelID, level.RandomEntryID[0], []);
        Frames(2);
        // Another screen covers the page while the level's brief is showing; after it closes, the
        // brief must still be active.
        Assert.NotNull(Global.UIManager.OpenUIScene<UIVIPScene>());
        Global.UIManager.CloseScene(false, false);
        Assert.True(page.GetChildHUD<ChallengeTowerBriefWidget>(eHUDName.ChallengeTowerBrief)!.Owner.Active);
    }

    /// <summary>What the last monster leaves may burn on.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_lies_there_on_the_last_floor_sees_what_it_has_brought(bool wasAskedBefore)
    {
        var page = BeginWith<UIVelmarchHUD>(eWorldType.Velmarch, FloorRules.Last);
        // The player dies before the floor is cleared, so the offer to get up and the reward
        // window both have a reason to open.
        Level.GetGameMgr<BattleGameManager>()!.OnNetCharacterDeath(Player.NetworkSceneId, Player.NetworkSceneId);
        if (wasAskedBefore) page.SetActiveReviveWidget(true);
        page.OnLevelClear(false, FloorRules.Last, [new RewardInfo()], static () => { });
        FramesUntil(() => Global.UIManager.GetUI<UIVelmarchRewardWidget>() is not null);
        // The offer is made once more with the reward already open, and it must not close that,
        // whether or not it was made before.
        page.SetActiveReviveWidget(true);
        Frames(60);
        Assert.NotNull(Global.UIManager.GetUI<UIVelmarchRewardWidget>());
    }

    /// <summary>The film took the whole screen, and with it the only way out.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_result_stays_open_though_a_boss_should_have_been_seen_to_come(bool isFilmFirst)
    {
        BeginWith<UIDungeonHUD>(eWorldType.Dungeon, 0);
        var (game, film) = (Level.GetGameMgr<DungeonGameManager>()!, new TBL.PathInfoTable.CutScenePath(2013, "", true));
        // Battle and an automatic mode are switched on so that the player's AI has a reason to
        // act; otherwise the last check would prove little.
        game.IsInBattle = true;
        Global.GameManager.IngameSetting.AutoBattleMode = eAutoModeType.ManualSkill;
        if (isFilmFirst) game.PlayCutScene(film, false);
        Frames(10);
        game.GameOver(default, eGameResult.GameResult_Lose, null, null, default);
        FramesUntil(static () => Global.UIManager.GetCurScene() is UIDungeonResultPage);
        // The film is asked for on either side of the defeat: one already running must give way to
        // the result, and one that comes later must not start.
        if (!isFilmFirst) game.PlayCutScene(film, false);
        Frames(60);
        Assert.Equal((true, false), (Global.UIManager.GetCurScene() is UIDungeonResultPage, CutSceneTimeline.IsInFilm));
        Assert.False(Player.AiController!.IsPlaying, "He fights on behind it.");
    }

    /// <summary>What the level opens is announced with it.</summary>
    [Theory]
    [InlineData(eWorldType.DailyDungeon)]
    [InlineData(eWorldType.Dungeon)]
    [InlineData(eWorldType.Velmarch)]
    public void A_victory_may_bring_a_level(eWorldType world)
    {
        Begin(world, 0);
        var (game, before) = (Level.GetGameMgr<BattleGameManager>()!, Player.Stat.level);
        game.IsInBattle = true;
        List<RewardInfo> rewards = [new RewardInfo { levelUp = 1 }];
        // The record has the new level before the result arrives. The figures in Player.Stat
        // follow when the rewards with levelUp are handled, and that is what is checked.
        DB.RecordHost.Player.character.level = (short)(before + 1);
        // The three managers take a victory by different methods, and each way has to pass the
        // level on to the player.
        if (game is DailyDungeonGameManager errand) errand.OnGameResult(new PVEDailyDungeonGameEnd { result = eGameResult.GameResult_Win, RewardInfoList = rewards });
        else if (game is VelmarchGameManager floors) floors.OnLevelClear(false, 1, rewards);
        else game.GameOver(default, eGameResult.GameResult_Win, rewards, null, default);
        Frames(2);
        Assert.Equal(before + 1, Player.Stat.level);
    }

    [Fact]
    public void Floors_that_were_cleared_at_once_may_bring_a_level()
    {
        Begin(eWorldType.Velmarch, 0);
        var before = Player.Stat.level;
        DB.RecordHost.Player.character.level = (short)(before + 1);
        var window = Global.UIManager.OpenUI<UIVelmarchRewardWidget>(false)!;
        window.SetRewardListOutGame([new RewardInfo { levelUp = 1 }], null);
        // Here no game manager handles the rewards, so the window has to pass on the new level by
        // the time it is closed.
        window.OnBackButton();
        Assert.Equal(before + 1, Player.Stat.level);
    }

    /// <summary>The lens is too hot to do anything else.</summary>
    [Fact]
    public void Who_holds_the_lens_does_not_walk_off_by_keys_either()
    {
        Begin(eWorldType.DailyDungeon, 0);
        // The warning holds the player for a while, and the hold ends by itself: the same key
        // moves him again after the wait below.
        Level.GetGameMgr<DailyDungeonGameManager>()!.OnWarningMagicLabNotify(0, 2);
        var before = Place;
        Hold(Key.W, 60);
        Assert.Equal(before, Place);
        Frames(90);
        Hold(Key.W, 60);
        Assert.NotEqual(before, Place);
    }

    [Fact]
    public void The_tower_holds_also_who_walks_by_keys()
    {
        Begin(eWorldType.ChallengeTower, 0);
        var tower = Level.GetGameMgr<ChallengeTowerGameManager>()!;
        // Unlike the lens, this hold has no end of its own in the test and lasts until Hold(false)
        // is called.
        tower.Hold(true);
        var before = Place;
        Hold(Key.W, 30);
        Assert.Equal(before, Place);
        tower.Hold(false);
        Hold(Key.W, 30);
        Assert.NotEqual(before, Place);
    }

    /// <summary>The page over the battle is open, too.</summary>
    private T BeginWith<T>(eWorldType world, int zone) where T : UIBaseBattlePage
    {
        // The world must stand before its page is opened, since the page belongs to the battle
        // there. The cast fails at once if the world has put up a page of another type.
        Begin(world, zone);
        Global.UIManager.OpenHUD<T>();
        var page = (T)Global.UIManager.hud!;
        page.Init();
        return page;
    }
}
