/*
 * Drives scene changes through Main and the scene manager over the four tiny scenes of
 * SmallScenes. The constructor runs before each test and gives it the table rows for one town, a
 * Main object and an emptied log. Go and EnterTown ask for a scene and then run frames through
 * WaitFor until it is active and no transition is under way. The tests compare object counts,
 * world settings, the flag of a fatal condition or the events heard.
 */
using Protocol.Tests.Tables;
using TBL.GameModeTable;
using TBL.PathInfoTable;
using TBL.WorldMap;

namespace Game.Tests.Frame;

public class SceneFlowTests : GameHost
{
    private const int TownZone = 7;

    public SceneFlowTests() : base(SmallScenes.Folder)
    {
        // The rows chain by id: zone 7 names path 3, which gives the scene and the music, and game
        // mode 4, which makes it a town. ScenePath has to match the name of a scene that
        // SmallScenes writes.
        Rows.Set<Zone>($"ZoneID={TownZone} ScenePathID=3 GameModeID=4 MonsterLevel=12");
        Rows.Set<AreaPath>("Path_ID=3 ScenePath=Harbour BGM=Waves");
        Rows.Set<GameMode>("ID=4 WorldType=Town");
        new SceneObject("Main").AddComponent<Main>();
        // Cleared last, so that the search for errors in the round trip sees only what is logged
        // after the set-up.
        Logged.Clear();
    }

    [Fact]
    public void A_round_through_all_scenes_leaves_nothing_behind()
    {
        Go(EUIScene.AppVerifying);
        // Counted in the scene where each round ends, so both counts compare like with like. One
        // object left behind per round would show as a difference of three.
        var before = CountObjects();
        for (var round = 0; round < 3; round++)
        {
            Go(EUIScene.Login);
            Go(EUIScene.CharacterSelect);
            EnterTown();
            Main.Instance.InGameLogout(EUIScene.CharacterSelect);
            WaitFor("CharacterSelect");
            Go(EUIScene.Login);
            Go(EUIScene.AppVerifying);
        }
        Assert.Equal(before, CountObjects());
        Assert.False(Global.IsTransitionScene);
        Assert.DoesNotContain(Logged, line => line.Kind is LogKind.Error or LogKind.Exception);
    }

    [Fact]
    public void A_world_is_entered_with_what_the_tables_say_of_it()
    {
        EnterTown();
        var ingame = Global.GameManager.IngameSetting;
        Assert.Equal((eWorldType.Town, TownZone, (short)12, "Waves", 4),
            (ingame.WorldType, ingame.IngameID, ingame.MonsterLevel, ingame.DungeonBgm, ingame.TblGameMode!.ID));
    }

    [Fact]
    public void A_fatal_condition_leads_back_to_the_version_check_once()
    {
        EnterTown();
        Main.Instance.ExceptionTransitionScene(1001, true);
        // The second condition arrives while the first still waits for its popup. One callback
        // must then be enough to clear the flag.
        Main.Instance.ExceptionTransitionScene(1002, true);
        Assert.True(Main.Instance.IsInExceptionTransitionScene);

        Main.Instance.ExceptionTransitionScenePopupCallBack();
        Assert.False(Main.Instance.IsInExceptionTransitionScene);
        WaitFor("AppVerifying");
    }

    [Fact]
    public void The_scene_asked_for_last_is_the_one_that_stays()
    {
        // Three requests without a frame between them, so the later ones arrive before the first
        // can have run its course.
        Main.Instance.OnTransitionIngameBattleScene(eWorldType.Town, TownZone, -1, 0);
        Main.Instance.OnChangeScene(EUIScene.Login);
        Main.Instance.OnChangeScene(EUIScene.AppVerifying);
        FramesUntil(() => !Global.IsTransitionScene);
        Assert.Equal("AppVerifying", Scenes.Active.Name);
    }

    [Fact]
    public void Listeners_hear_how_a_scene_is_loaded()
    {
        var heard = new List<QXEventTriggerType>();
        foreach (var kind in (ReadOnlySpan<QXEventTriggerType>)
            [QXEventTriggerType.LoadLevelStart, QXEventTriggerType.LoadLevelProgress, QXEventTriggerType.LoadLevelComplete])
            Global.EventTriggerManager.AddListener(_ => heard.Add(kind), kind);

        Global.SceneManager.OnTransitionRoutine("");
        Assert.Empty(heard);
        Go(EUIScene.Login);
        // Progress may be heard more than once, so repeats are dropped before the order is
        // compared. That would hide progress after completion, hence the separate look at the last
        // event.
        Assert.Equal(
            [QXEventTriggerType.LoadLevelStart, QXEventTriggerType.LoadLevelProgress, QXEventTriggerType.LoadLevelComplete], heard.Distinct());
        Assert.Equal(QXEventTriggerType.LoadLevelComplete, heard[^1]);
    }

    [Fact]
    public void A_refused_way_into_a_world_ends_at_the_version_check()
    {
        Main.Instance.RequestJoinWorld(eWorldType.Town, TownZone, 0, 0);
        // Checked without running a frame: the refusal must take effect within the call.
        Assert.True(Main.Instance.IsInExceptionTransitionScene);
    }

    [Fact]
    public async Task Without_a_lobby_neither_channel_nor_story_changes()
    {
        var ingame = Global.GameManager.IngameSetting;
        await Main.Instance.StoryMode(5);
        Assert.False(ingame.IsStoryMode);
        Assert.False(await Main.Instance.RequestChangeZoneChannel(9));
        Assert.Equal((ChannelUid)0, ingame.ChannelUid);
    }

    private void Go(EUIScene scene)
    {
        Main.Instance.OnChangeScene(scene);
        WaitFor(scene.ToString());
    }

    private void EnterTown()
    {
        Main.Instance.OnTransitionIngameBattleScene(eWorldType.Town, TownZone, -1, 0);
        WaitFor("Harbour");
        Global.OnLevelStart();
    }

    /// <summary>
    /// The name alone is not enough, as a transition can still be running when the scene is already
    /// active.
    /// </summary>
    private void WaitFor(string scene) => FramesUntil(() => Scenes.Active.Name == scene && !Global.IsTransitionScene);

    private static int CountObjects() => Scenes.FindComponents<Transform>(includeInactive: true).Count;
}
