/*
 * Lets the character fight by itself against crabs, crates and a boss, and checks whom it aims at,
 * when it rests and when it goes on. A test calls `Enter` first, which connects a fresh
 * `SkillChannel`, fills the skill list and begins the world. It then places targets, switches the
 * mode with `Play` and steps frames, either a fixed number or until a condition holds. Results are
 * read from the character's target, place and animator, and from what the channel recorded.
 */
using System.Numerics;
using DB.game;
using Game.Tests.App;
using Shared;

namespace Game.Tests.World.Battle;

/// <summary>Whom the character aims at, and how it fights by itself.</summary>
public sealed class MindTests : PlayHost
{
    private const int SaltFlats = 1101, TideCrab = 2001, Wickling = 2003, FirstSkill = 301, EndlessArrows = 201, Lamp = 100, Crate = 5331, ShellsOfCrabs = 205;

    /// <summary>Compiled before the host begins, since there can be only one.</summary>
    private readonly string _cutScenes = CompiledContent.Folder;

    /// <summary>
    /// Stands in for the server: it decides through `Answer` whether a skill is granted and keeps
    /// what was asked and struck. It is null until `Enter` has run.
    /// </summary>
    private SkillChannel _channel = null!;

    private bool IsStriking => Player.Anim!.GetAnimatorBool(CharacterAnimatorHash.MeleeAttack);

    private float Reach(Monster crab) => Player.GetDistanceCommander(crab);

    [Fact]
    public void By_itself_it_goes_to_the_nearest_and_strikes_until_the_player_takes_over()
    {
        Enter(eCharacterClassType.Varnoth);
        var (near, far) = (Crab(0, 9), Crab(9, 9));
        Play(eAutoModeType.ManualSkill);
        Frames(150);
        // The near crab is 9 away and the far one about 12.7, counted from the origin. A reach
        // below 2 means that the character has walked up to its target.
        Assert.Same(near, Player.TargetCharacter);
        Assert.True(Reach(near) < 2, $"The character came to {Place}.");
        Assert.True(Player.Battle.comboIndex > 0 || IsStriking);
        Assert.InRange(Player.TF.EulerAngles.Y, -5, 5);

        // Steering by hand must win over the fight as long as the key is held. After the release
        // the character has to walk back without another call of `Play`.
        Window.Press(Key.S);
        Frames(90);
        Assert.False(IsStriking);
        Assert.True(Reach(near) > 2.5f, $"The character stays at {Place}.");
        Window.Release(Key.S);
        Frames(150);
        Assert.True(Reach(near) < 2, "The character does not go on by itself.");

        // A crab that can't be a target any more must be given up for the other one at (9, 9),
        // although it still stands next to the character.
        near.Battle.IsTargetPossible = false;
        Frames(300);
        Assert.Same(far, Player.TargetCharacter);
        Play(eAutoModeType.None);
        // The first 90 frames let a stroke or a step in progress run out. The exact comparison of
        // places would fail if it began earlier.
        Frames(90);
        var place = Place;
        Frames(30);
        Assert.Equal(place, Place);
        Assert.False(IsStriking || Player.Movement.LockMovement);
    }

    [Theory]
    [InlineData(false, 50)]
    [InlineData(true, 110)]
    public void It_goes_on_a_second_after_a_press_by_hand_and_after_a_way_that_led_nowhere(bool isLeaving, int framesOfRest)
    {
        const int noZone = 9;
        Enter(eCharacterClassType.Varnoth);
        Crab(0, 9);
        Play(eAutoModeType.ManualSkill);
        Frames(15);
        if (isLeaving) Player.ReturnTownAction(noZone);
        else
        {
            Player.PlayerController!.OnPressAttackAButton();
            Player.PlayerController.OnReleaseAttackAButton();
        }
        Frames(2);
        var place = Place;
        // With 60 frames to the second, the press by hand gives rest for at least 2 + 50 = 52
        // frames and movement by 77, which encloses one second. The way that leads nowhere takes
        // longer: still at 112 frames, moving by 137.
        Frames(framesOfRest);
        Assert.Equal(place, Place);
        Frames(25);
        Assert.NotEqual(place, Place);
    }

    [Fact]
    public void It_leads_nobody_whom_another_client_drives_and_goes_on_once_he_is_handed_over()
    {
        Enter(eCharacterClassType.Varnoth);
        var crab = Crab(0, 9);
        Play(eAutoModeType.ManualSkill);
        Frames(15);
        Player.Stat.HasAuthority = false;
        Frames(30);
        var place = Place;
        Frames(60);
        Assert.Equal(place, Place);
        // The distance shows that the character stopped on its way. Had it merely arrived at the
        // crab, it would stand still as well, but closer than 2.
        Assert.True(Reach(crab) > 3, $"The character went on to {Place}.");
        Player.Stat.HasAuthority = true;
        Frames(150);
        Assert.True(Reach(crab) < 2, $"The character stays at {Place}.");
    }

    /// <summary>What an errand is about waits until nobody guards it any more.</summary>
    [Fact]
    public void Guards_come_before_the_crate_that_they_guard()
    {
        Enter(eCharacterClassType.Varnoth, eWorldType.DailyDungeon);
        var guard = Crab(0, 6);
        // From the origin the crate is about 3.6 away and the guard 6, so a choice by distance
        // alone would take the crate first.
        PutCrate(2, 3);
        Play(eAutoModeType.ManualSkill);
        FramesUntil(() => IsStriking);
        Assert.Same(guard, Player.TargetCharacter);
        Assert.True(Reach(guard) < 2, $"The character stands at {Place}.");
        Frames(120);
        // The fight has gone on for 120 frames by now, and no stroke may have been reported
        // against the crate.
        Assert.Equal(0, _channel.StruckThings);

        guard.Battle.IsTargetPossible = false;
        FramesUntil(() => _channel.StruckThings > 0);
        Assert.Contains(Scenes.FindComponents<SoundObject>(), static sound => sound.Name.StartsWith("HitBlade"));
        var spark = Scenes.FindComponents<FxRoot>().Find(static effect => effect.Name.StartsWith("FX_Hit_Blade"))!.Transform.Position;
        // The centre is given the spark's own height, so the distance counts on the ground alone:
        // the spark must lie more than 0.4 from the middle of the crate at (2, 3).
        Assert.True(spark.Y > 0.3f && Vector3.Distance(spark, new Vector3(2, spark.Y, 3)) > 0.4f, $"The spark is within the crate, at {spark}.");
    }

    /// <summary>Her strokes hit one thing at a time, and shelves are none.</summary>
    [Fact]
    public void A_mage_turns_to_the_crate_beside_her_and_breaks_it_before_a_shelf()
    {
        Enter(eCharacterClassType.Nimsa, eWorldType.DailyDungeon);
        // The shelves stand at (1.2, -0.48), (3, -1.2) and (4, -1.6), in nearly the same direction
        // as the crate. The first is closer to the origin than the crate, about 1.3 against 1.65,
        // so a stroke that took any collider would be spent on it.
        foreach (var x in (float[])[1.2f, 3, 4])
        {
            var shelf = new SceneObject("shelf") { Layer = (int)eObjectLayer.Prop };
            shelf.Transform.Position = new Vector3(x, 0, -0.4f * x);
            shelf.AddComponent<BoxCollider>().Size = new Vector3(0.2f, 3, 0.2f);
        }
        PutCrate(1.6f, -0.4f);
        Play(eAutoModeType.ManualSkill);
        FramesUntil(() => _channel.StruckThings > 0);
    }

    [Fact]
    public void Skills_take_their_turns_and_a_refused_one_is_passed_over()
    {
        Enter(eCharacterClassType.Ashvel);
        Crab(0, 3);
        Player.Battle.autoSkillList.AddRange([FirstSkill, FirstSkill + 1]);
        // The first skill is refused. Its turn has to pass all the same, and the single "press"
        // shows that it was not asked for again before that.
        _channel.Answer = eSERVER_ERROR.FAILURE_IGNORE;
        Play(eAutoModeType.AutoSkill);
        FramesUntil(() => Player.Battle.autoSkillIndex > 0);
        Assert.Equal(["press"], _channel.Asked);
        Assert.True(Player.AiController!.IsPlaying && !Player.AiController.UsingSkill);

        _channel.Answer = eSERVER_ERROR.SUCCESS;
        // Once skills are granted, both must come round, the refused one included. That needs the
        // list to begin anew after its last entry.
        FramesUntil(() => _channel.Blows.Contains(FirstSkill) && _channel.Blows.Contains(FirstSkill + 1));
        Assert.Contains(FirstSkill + 1, _channel.Blows);
        Play(eAutoModeType.None);
        // Switching off may fall into the middle of a skill, so the locks get 120 frames to be
        // released. One left set would keep the player from moving.
        Frames(120);
        Assert.False(Player.Battle.skillLock || Player.Battle.IsSkillMotionState || Player.Movement.LockMovement);
    }

    /// <summary>Her arrows are spent, or there is nobody left to shoot at.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void After_a_channel_it_is_the_next_skills_turn(bool isBrokenOff)
    {
        Enter(eCharacterClassType.Quenlor);
        var crab = Crab(0, 6);
        _channel.Reached = EndlessArrows;
        // The list holds 201 to 204, and 201 is the channelled skill that comes first.
        Player.Battle.autoSkillList.AddRange(Enumerable.Range(EndlessArrows, 4));
        Play(eAutoModeType.AutoSkill);
        FramesUntil(() => Player.Battle.IsChanneling);
        // The crab is taken away as a target in the middle of the channel, and a new one comes
        // after 60 frames. Without it the next skill would have nobody to be used on.
        if (isBrokenOff)
        {
            Frames(120);
            crab.Battle.IsTargetPossible = false;
            Frames(60);
            Crab(0, 6);
        }
        FramesUntil(() => _channel.Blows.Exists(static blow => blow is > EndlessArrows and < EndlessArrows + 4));
        // The wait ends with the first blow of 202 to 204, and it must be 202: the channel takes
        // one turn, neither none nor two. The requests show that it was also ended once before the
        // next press.
        Assert.Equal(EndlessArrows + 1, _channel.Blows[^1]);
        Assert.Equal(["channel", "end", "press"], _channel.Asked);
    }

    [Fact]
    public void Where_strokes_are_forbidden_its_skills_go_on_alone()
    {
        Enter(eCharacterClassType.Ashvel);
        Crab(0, 3);
        Player.Battle.IsBanAttack = true;
        Player.Battle.autoSkillList.AddRange([FirstSkill, FirstSkill + 1]);
        Play(eAutoModeType.AutoSkill);
        FramesUntil(() => _channel.Blows.Contains(FirstSkill) && _channel.Blows.Contains(FirstSkill + 1));
        // Both skills have been seen by now. The further 200 frames give an ordinary stroke time
        // to slip in between them, which the check below would find.
        Frames(200);
        Assert.DoesNotContain(_channel.Blows, static blow => blow is not (FirstSkill or FirstSkill + 1));
    }

    [Fact]
    public void Where_onwards_is_back_dodges_lead_there_too_but_not_the_fight_by_itself()
    {
        Enter(eCharacterClassType.Varnoth);
        Player.PlayerController!.IsReversed = true;
        Window.Press(Key.W);
        Frames(3);
        // The key is still held while the dodge is answered, since the dodge takes its direction
        // from it. Reversed, W leads towards negative z, which `Place` gives as Y.
        Player.Movement.ResponseDodge(true);
        Frames(60);
        Window.Release(Key.W);
        Assert.True(Place.Y < -1, $"The dodge led to {Place}.");

        var crab = Crab(0, 3);
        // `IsReversed` is still set. The crab stands at positive z, so the character would run
        // away from it if its own steps were turned round too.
        Play(eAutoModeType.ManualSkill);
        FramesUntil(() => IsStriking);
        Assert.True(Reach(crab) < 2, $"The character stays at {Place}.");
    }

    [Fact]
    public void A_boss_announces_what_it_begins()
    {
        const int Landlady = 2011, MovingHouse = 20115;
        Enter(eCharacterClassType.Varnoth);
        // The messages are read from a widget of this HUD, so it has to be open before the boss
        // changes its phase.
        Global.UIManager.OpenHUD<UIHuntFieldHUD>();
        Global.UIManager.hud!.Init();
        var boss = Meadow.Enter<Monster>(Meadow.MonsterOf(Landlady, new Vector3(0, 0, 6)));
        Frames(5);
        Level.GetGameMgr<BattleGameManager>()!.HandleAIPhaseChanged(boss.NetworkSceneId, 1);
        FramesUntil(() => Reads("The Landlady leaves her house"));
        Level.GetGameMgr<BattleGameManager>()!.OnNetPlayerUseSkill(boss.NetworkSceneId, MovingHouse, NetworkDevice.Now);
        FramesUntil(() => Reads("The house is moving"));

        static bool Reads(string words) => Global.UIManager.FindChildHUD<UIScreenMessageWidget>(eHUDName.ScreenMessage)!.Owner
            .GetComponentsInChildren<Engine.UI.TextGraphic>().Exists(line => line.Text.StartsWith(words, StringComparison.Ordinal));
    }

    [Fact]
    public void It_fights_on_by_itself_when_its_buttons_come_back()
    {
        Enter(eCharacterClassType.Ashvel);
        Global.UIManager.OpenHUD<UIHuntFieldHUD>();
        Global.UIManager.hud!.Init();
        Player.Battle.autoSkillList.Add(FirstSkill);
        Play(eAutoModeType.AutoSkill);
        var viewer = Global.UIManager.FindChildHUD<IngameControlWidget>(eHUDName.Controller)!.autoSkillViewer!;
        viewer.PlayMoveAction(true, 1);
        Frames(2);
        Assert.True(viewer.IsMovingIcon);
        // The buttons vanish while the skill icon is moving. The crab comes after they are back,
        // so a blow can't stem from the time before.
        foreach (var isShown in (bool[])[false, true]) Level.BaseGameMgr!.SetActiveIngameControl(isShown);
        Crab(0, 3);
        FramesUntil(() => _channel.Blows.Count > 0);
    }

    [Fact]
    public void Targets_change_from_the_nearest_to_the_farthest_and_begin_anew()
    {
        Enter(eCharacterClassType.Varnoth);
        var crabs = new[] { Crab(0, 3), Crab(2, 5), Crab(0, 9) };
        // `FindNewTarget` is asked below with `useRenderCull`, so the crabs have to count as
        // rendered.
        foreach (var crab in crabs) crab.IsRender = true;
        var chosen = new List<Commander?>();
        for (var i = 0; i < 4; i++)
        {
            Player.Battle.SwitchTarget(20, useLineCast: false, orderByPlayer: true);
            chosen.Add(Player.TargetCharacter);
        }
        // From the origin they are 3, about 5.4 and 9 away. The fourth change starts over with the
        // first.
        Assert.Equal([crabs[0], crabs[1], crabs[2], crabs[0]], chosen);
        crabs[0].Battle.IsTargetPossible = false;
        Assert.Same(crabs[1], Player.Battle.FindNewTarget(20, 0, useRenderCull: true, useObstacle: true));
        // Within 4 there is just the crab that can't be a target any more, and the answer must be
        // null rather than that one.
        Assert.Null(Player.Battle.FindNewTarget(4, 0, useRenderCull: true, useObstacle: true));
    }

    /// <summary>Whoever steers wants to be rid of what bites him.</summary>
    [Fact]
    public void Whom_a_quest_asks_for_comes_first_only_while_the_character_pursues_it_by_itself()
    {
        Enter(eCharacterClassType.Varnoth);
        var (biting, wanted) = (Meadow.Enter<Monster>(Meadow.MonsterOf(Wickling, new Vector3(0, 0, 3))), Crab(0, 9));
        Global.DataManager.GameDataTable.quest.Add(new t_quest { id = ShellsOfCrabs, quantity = 1 });
        Global.UIManager.OpenHUD<UIHuntFieldHUD>();
        Global.UIManager.hud!.Init();
        Frames(2);
        var tracker = Global.UIManager.FindChildHUD<UIQuestQuickWidget>(eHUDName.QuestQuick)!;
        // Each round looks first and taps the quest afterwards. The first tap starts the pursuit,
        // so the crab at 9 goes before the Wickling at 3; the second ends it, and the nearest
        // comes first again.
        foreach (var expected in (Monster[])[biting, wanted, biting])
        {
            Assert.Same(expected, Player.Battle.FindNewTarget(20, 0, useRenderCull: false, useObstacle: false));
            tracker.ToggleGroup.OnTap(tracker.Owner.GetComponentsInChildren<UIQuestQuickContainer>()[0]);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void It_goes_on_by_itself_after_a_conversation_and_after_a_cut_scene(bool isCutScene)
    {
        Enter(eCharacterClassType.Varnoth);
        var crab = Crab(0, 9);
        Global.UIManager.OpenHUD<UIHuntFieldHUD>();
        Global.UIManager.hud!.Init();
        Play(eAutoModeType.ManualSkill);
        FramesUntil(() => IsStriking);
        if (isCutScene)
        {
            // The server lives until the end of this block, so it still answers while the cut
            // scene is loaded and played. The bundles must be in place before `_PlayCutScene`.
            using var server = BundleServer.Of(_cutScenes);
            Finish(Global.AssetBundleManager.DownloadAssetbundleInfo(server.Address + "/resources", server.Address + "/english", (_, _) => { }, true));
            Finish(Global.AssetBundleManager.LoadResourceAssetbundle((_, _) => { }));
            new SceneObject("Main").AddComponent<Main>();
            Finish(Main.Instance._PlayCutScene(Protocol.Tests.Tables.Rows.One<TBL.PathInfoTable.CutScenePath>("ID=1 GameCutScenePath=CutScenes/Arrival"), true, null));
        }
        else
        {
            Level.Owner.AddComponent<Listening>();
            Global.QuestManager.OpenConversationBox(Lamp, null);
            Frames(90);
            // During the talk the fight rests, and the channel holds the id of the character in
            // `TurnedTo`. After the skip it must be back at -1.
            Assert.Equal((false, (int)Player.NetworkSceneId), (IsStriking, _channel.TurnedTo));
            Global.UIManager.GetUI<UIConversationBox>()!.OnSkip();
            Frames(2);
            Assert.Equal(-1, _channel.TurnedTo);
        }
        Frames(2);
        var strokes = 0;
        crab.Battle.HealthPoint = crab.Battle.MaxHealthPoint;
        // Waits for a pause first, so that the next wait sees a new stroke and not one left over
        // from before. `strokes` counts checks made while striking, not strokes: the 202nd one
        // ends the wait if no pause comes.
        FramesUntil(() => !IsStriking || strokes++ > 200);
        FramesUntil(() => IsStriking);
        Assert.Same(crab, Player.TargetCharacter);
        Assert.True(Reach(crab) < 2, $"The character stays at {Place}.");
    }

    private void Enter(eCharacterClassType type, eWorldType world = eWorldType.HuntingField)
    {
        _channel = new SkillChannel();
        Await(Global.NetworkDevice.SetGameChannelRoomPrx(_channel, localServer: true));
        var skills = Global.DataManager.GameDataTable.skillList;
        skills.Clear();
        // Five skills in a row, counted from the class value: 30000 would give 30000 / 100 + 1 =
        // 301 and go on to 305. The constants for skills have to fit this rule.
        for (var i = 0; i < 5; i++) skills.Add(new t_skill_info { id = (int)type / 100 + 1 + i, level = 1 });
        Begin(world, SaltFlats, type);
        Level.BaseGameMgr!.IsChannelLoadingComplete = true;
        Player.Battle.HealthPoint = Player.Battle.MaxHealthPoint;
    }

    private void Play(eAutoModeType mode)
    {
        // Setting and controller are changed together, since the mode is read from the one and
        // acted on by the other.
        Global.GameManager.IngameSetting.AutoBattleMode = mode;
        Player.AiController!.SetAutoControl(mode);
    }

    /// <summary>
    /// The crate enters as a message about a joining object. Its scene id is fixed, so a test can
    /// place one crate.
    /// </summary>
    private void PutCrate(float x, float z) => Level.BaseGameMgr!.OnNetJoinPlayer(new MultiGame.NetPropObject
    {
        networkSceneID = 4712,
        type = MultiGame.eObjectType.PROP,
        tblID = Crate,
        position = new Vector3(x, 0, z),
        enabled = true,
    });

    private Monster Crab(float x, float z) => Meadow.Enter<Monster>(Meadow.MonsterOf(TideCrab, new Vector3(x, 0, z)));
}
