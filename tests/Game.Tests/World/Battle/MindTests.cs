using System.Numerics;
using DB.game;
using Game.Tests.App;
using Shared;

namespace Game.Tests.World.Battle;

/// <summary>Whom the character aims at, and how it fights by itself.</summary>
public sealed class MindTests : PlayHost
{
    private const int SaltFlats = 1101, TideCrab = 2001, FirstSkill = 301, Lamp = 100, Crate = 5331;

    /// <summary>Compiled before the host begins, since there can be only one.</summary>
    private readonly string _cutScenes = CompiledContent.Folder;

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
        Assert.Same(near, Player.TargetCharacter);
        Assert.True(Reach(near) < 2, $"The character came to {Place}.");
        Assert.True(Player.Battle.comboIndex > 0 || IsStriking);
        Assert.InRange(Player.TF.EulerAngles.Y, -5, 5);

        Window.Press(Key.S);
        Frames(90);
        Assert.False(IsStriking);
        Assert.True(Reach(near) > 2.5f, $"The character stays at {Place}.");
        Window.Release(Key.S);
        Frames(150);
        Assert.True(Reach(near) < 2, "The character does not go on by itself.");

        near.Battle.IsTargetPossible = false;
        Frames(300);
        Assert.Same(far, Player.TargetCharacter);
        Play(eAutoModeType.None);
        Frames(90);
        var place = Place;
        Frames(30);
        Assert.Equal(place, Place);
        Assert.False(IsStriking || Player.Movement.LockMovement);
    }

    /// <summary>What an errand is about waits until nobody guards it any more.</summary>
    [Fact]
    public void Guards_come_before_the_crate_that_they_guard()
    {
        Enter(eCharacterClassType.Varnoth, eWorldType.DailyDungeon);
        var guard = Crab(0, 6);
        PutCrate(2, 3);
        Play(eAutoModeType.ManualSkill);
        FramesUntil(() => IsStriking);
        Assert.Same(guard, Player.TargetCharacter);
        Assert.True(Reach(guard) < 2, $"The character stands at {Place}.");
        Frames(120);
        Assert.Equal(0, _channel.StruckThings);

        guard.Battle.IsTargetPossible = false;
        FramesUntil(() => _channel.StruckThings > 0);
    }

    /// <summary>Her strokes hit one thing at a time, and shelves are none.</summary>
    [Fact]
    public void A_mage_turns_to_the_crate_beside_her_and_breaks_it_before_a_shelf()
    {
        Enter(eCharacterClassType.Nimsa, eWorldType.DailyDungeon);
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
    public void Who_strikes_before_a_crate_breaks_it_and_leaves_the_crab_behind_it_alone()
    {
        Enter(eCharacterClassType.Varnoth, eWorldType.DailyDungeon);
        Crab(0, 9);
        PutCrate(0, 1.6f);
        Frames(10);
        Window.Press(Key.Space);
        FramesUntil(() => _channel.StruckThings > 1);
        Window.Release(Key.Space);
        Assert.InRange(Place.Length(), 0, 2);
    }

    [Theory]
    [InlineData(eCharacterClassType.Varnoth)]
    [InlineData(eCharacterClassType.Nimsa)]
    public void Who_strikes_with_a_crate_a_few_steps_away_goes_there_first(eCharacterClassType type)
    {
        Enter(type, eWorldType.DailyDungeon);
        PutCrate(-2, 5);
        Frames(30);
        Window.Press(Key.Space);
        FramesUntil(() => _channel.StruckThings > 1);
        Window.Release(Key.Space);
    }

    [Fact]
    public void Skills_take_their_turns_and_a_refused_one_is_passed_over()
    {
        Enter(eCharacterClassType.Ashvel);
        Crab(0, 3);
        Player.Battle.autoSkillList.AddRange([FirstSkill, FirstSkill + 1]);
        _channel.Answer = eSERVER_ERROR.FAILURE_IGNORE;
        Play(eAutoModeType.AutoSkill);
        FramesUntil(() => Player.Battle.autoSkillIndex > 0);
        Assert.Equal(["press"], _channel.Asked);
        Assert.True(Player.AiController!.IsPlaying && !Player.AiController.UsingSkill);

        _channel.Answer = eSERVER_ERROR.SUCCESS;
        FramesUntil(() => _channel.Blows.Contains(FirstSkill) && _channel.Blows.Contains(FirstSkill + 1));
        Assert.Contains(FirstSkill + 1, _channel.Blows);
        Play(eAutoModeType.None);
        Frames(120);
        Assert.False(Player.Battle.skillLock || Player.Battle.IsSkillMotionState || Player.Movement.LockMovement);
    }

    [Theory]
    [InlineData(eAutoModeType.AutoSkill)]
    [InlineData(eAutoModeType.ManualSkill)]
    public void Where_strokes_are_forbidden_its_skills_go_on_alone(eAutoModeType mode)
    {
        Enter(eCharacterClassType.Ashvel);
        Crab(0, 3);
        Player.Battle.IsBanAttack = true;
        Player.Battle.autoSkillList.AddRange([FirstSkill, FirstSkill + 1]);
        Play(mode);
        FramesUntil(() => _channel.Blows.Contains(FirstSkill) && _channel.Blows.Contains(FirstSkill + 1));
        Frames(200);
        Assert.DoesNotContain(_channel.Blows, static blow => blow is not (FirstSkill or FirstSkill + 1));
    }

    [Theory]
    [InlineData(eCharacterClassType.Ashvel)]
    [InlineData(eCharacterClassType.Quenlor)]
    public void It_leaves_ground_that_burns_for_none_that_does_and_fights_on_there(eCharacterClassType type)
    {
        const float Burns = 2.5f;
        Enter(type);
        Crab(0, 9);
        Mark(Vector3.Zero, Burns);
        Play(eAutoModeType.ManualSkill);
        Frames(20);
        Vector3[] others = [new(0, 0, 5.5f), new(5, 0, 1)];
        foreach (var fire in others) Mark(fire, Burns);
        var framesInOthers = 0;
        FramesUntil(() =>
        {
            if (others.Any(fire => Vector3.Distance(Player.TF.Position, fire) < Burns)) framesInOthers++;
            return Place.Length() > Burns && IsStriking;
        });
        Assert.InRange(framesInOthers, 0, 20);
    }

    /// <summary>An Anchor Golem lifts its chain for so long. Somebody who watches for that is out of reach in time, whatever he was doing, if not always.</summary>
    [Theory]
    [InlineData(eCharacterClassType.Varnoth)]
    [InlineData(eCharacterClassType.Tovira)]
    [InlineData(eCharacterClassType.Quenlor)]
    public void It_breaks_its_strokes_off_for_a_wide_blow_and_is_mostly_gone_when_that_comes(eCharacterClassType type)
    {
        const float Wide = 5.4f, Seconds = 2.18f;
        Enter(type);
        var crab = Crab(0, 3);
        Play(eAutoModeType.ManualSkill);
        var distances = new List<float>();
        for (var i = 0; i < 10; i++)
        {
            FramesUntil(() => IsStriking);
            Frames(15 * i);
            var mark = Mark(crab.TF.Position, 5);
            Frames((int)(Seconds * 60));
            distances.Add(Vector3.Distance(Player.TF.Position, crab.TF.Position));
            mark.OnHide();
        }
        Assert.True(distances.Count(static distance => distance > Wide) > 7, string.Join(' ', distances));
    }

    [Fact]
    public void Small_ones_who_mark_the_ground_in_turns_do_not_keep_it_from_striking()
    {
        const int Marks = 30, FramesBetween = 45, AtOnce = 3;
        Enter(eCharacterClassType.Varnoth);
        Crab(0, 3);
        Play(eAutoModeType.ManualSkill);
        var (marks, frames) = (new Queue<CircleIndicator>(), 0);
        for (var i = 0; i < Marks; i++)
        {
            marks.Enqueue(Mark(Player.TF.Position, 2));
            if (marks.Count > AtOnce) marks.Dequeue().OnHide();
            for (var frame = 0; frame < FramesBetween; frame++, Frames(1)) frames += IsStriking ? 1 : 0;
        }
        Assert.True(frames * 7 > Marks * FramesBetween, $"It strikes in {frames} frames of {Marks * FramesBetween}.");
    }

    [Fact]
    public void Who_is_hurt_provokes_nobody_great_and_rests_before_it_provokes_anybody()
    {
        const int Parasol = 2017;
        Enter(eCharacterClassType.Varnoth);
        var parasol = Meadow.Enter<Monster>(Meadow.MonsterOf(Parasol, new Vector3(0, 0, 5)));
        var crab = Crab(0, -9);
        Player.Battle.HealthPoint = Player.Battle.MaxHealthPoint / 2;
        Play(eAutoModeType.ManualSkill);
        FramesUntil(() => IsStriking);
        Assert.Same(crab, Player.TargetCharacter);

        crab.Battle.IsTargetPossible = false;
        Player.Battle.HealthPoint = Player.Battle.MaxHealthPoint / 4;
        Frames(200);
        crab.Battle.IsTargetPossible = true;
        Frames(200);
        Assert.False(IsStriking || Player.TargetCharacter);

        crab.Battle.IsTargetPossible = false;
        parasol.AggroTarget = Player;
        FramesUntil(() => IsStriking);
    }

    [Fact]
    public void It_does_not_go_far_for_somebody_much_stronger_while_there_are_others()
    {
        Enter(eCharacterClassType.Varnoth);
        Crab(0, 11).Stat.level = (short)(Player.Stat.level + 3);
        var equal = Crab(0, -13);
        equal.Stat.level = Player.Stat.level;
        Play(eAutoModeType.ManualSkill);
        FramesUntil(() => IsStriking);
        Assert.Same(equal, Player.TargetCharacter);
    }

    [Fact]
    public void Who_was_led_somewhere_and_is_bitten_there_defends_himself_until_it_is_over()
    {
        Enter(eCharacterClassType.Varnoth);
        DB.RecordHost.Player.quest_clear.Add(new t_quest_clear { quest_id = [TBL.Quest.QuestGroup.Array_[0].QuestID] });
        var ingame = Global.GameManager.IngameSetting;
        var crab = Crab(0, 2);
        Frames(400);
        crab.AggroTarget = Player;
        Frames(400);
        // Whoever has come by himself may only look.
        Assert.Equal(eAutoModeType.None, ingame.AutoBattleMode);

        Global.AutoMoveManager.IsAutoMove = true;
        Frames(2);
        Global.AutoMoveManager.IsAutoMove = false;
        FramesUntil(() => ingame.IsFightOfQuest);
        // Somebody else stands there, who has done nothing.
        Crab(0, -5);
        crab.AggroTarget = null;
        crab.Battle.IsTargetPossible = false;
        Frames(60);
        Assert.False(Player.TargetCharacter);
        FramesUntil(() => ingame.AutoBattleMode == eAutoModeType.None);
    }

    [Fact]
    public void Who_is_led_past_small_ones_turns_round_once_they_have_cost_him_much()
    {
        Enter(eCharacterClassType.Varnoth);
        DB.RecordHost.Player.quest_clear.Add(new t_quest_clear { quest_id = [TBL.Quest.QuestGroup.Array_[0].QuestID] });
        var (ingame, walk) = (Global.GameManager.IngameSetting, Global.AutoMoveManager);
        Crab(0, 2).AggroTarget = Player;
        walk.SetAutoMove(AutoMoveManager.TargetType.Quest, ingame.IngameID, 1, new Vector3(0, 0, 400), 1);
        Frames(100);
        Assert.True(walk.IsAutoMove);
        Player.Battle.HealthPoint = Player.Battle.MaxHealthPoint / 2;
        FramesUntil(() => ingame.IsFightOfQuest);
        Assert.False(walk.IsAutoMove);
    }

    [Fact]
    public void A_boss_announces_what_it_begins()
    {
        const int Landlady = 2011;
        Enter(eCharacterClassType.Varnoth);
        Global.UIManager.OpenHUD<UIHuntFieldHUD>();
        Global.UIManager.hud!.Init();
        var boss = Meadow.Enter<Monster>(Meadow.MonsterOf(Landlady, new Vector3(0, 0, 6)));
        Frames(5);
        Level.GetGameMgr<BattleGameManager>()!.HandleAIPhaseChanged(boss.NetworkSceneId, 1);
        Frames(5);
        Assert.Contains(
            Global.UIManager.FindChildHUD<UIScreenMessageWidget>(eHUDName.ScreenMessage)!.Owner.GetComponentsInChildren<Engine.UI.TextGraphic>(),
            static line => line.Text.StartsWith("The Landlady leaves her house", StringComparison.Ordinal));
    }

    [Fact]
    public void An_archer_kicks_only_who_has_come_close()
    {
        const int Rain = 202, Kick = 203;
        Enter(eCharacterClassType.Quenlor);
        var crab = Crab(0, 12);
        Player.Battle.autoSkillList.AddRange([Kick, Rain]);
        Play(eAutoModeType.AutoSkill);
        FramesUntil(() => _channel.Blows.Contains(Rain));
        Assert.DoesNotContain(Kick, _channel.Blows);
        Assert.True(Reach(crab) > 5, $"The archer came to {Place}.");

        crab.Transform.Position = Player.TF.Position + new Vector3(0, 0, 2);
        FramesUntil(() => _channel.Blows.Contains(Kick));
    }

    [Fact]
    public void An_archer_steps_back_from_a_great_one_that_has_come_close()
    {
        const int Parasol = 2017;
        Enter(eCharacterClassType.Quenlor);
        var parasol = Meadow.Enter<Monster>(Meadow.MonsterOf(Parasol, new Vector3(0, 0, 2)));
        Play(eAutoModeType.ManualSkill);
        FramesUntil(() => IsStriking);
        Assert.True(Reach(parasol) > 3, $"The archer shoots {Reach(parasol)} m away.");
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
        foreach (var isShown in (bool[])[false, true]) Level.BaseGameMgr!.SetActiveIngameControl(isShown);
        Crab(0, 3);
        FramesUntil(() => _channel.Blows.Count > 0);
    }

    /// <summary>Otherwise it turns round, and is healed at home.</summary>
    [Fact]
    public void An_archer_leads_a_great_one_back_to_its_home()
    {
        const int Parasol = 2017;
        var home = new Vector3(0, 0, 14);
        Enter(eCharacterClassType.Quenlor);
        Meadow.Enter<Monster>(Meadow.MonsterOf(Parasol, home)).TF.Position = new Vector3(3, 0, 3);
        Play(eAutoModeType.ManualSkill);
        FramesUntil(() => Vector3.Distance(Player.TF.Position, home) < 6);
        FramesUntil(() => IsStriking);
    }

    [Fact]
    public void Targets_change_from_the_nearest_to_the_farthest_and_begin_anew()
    {
        Enter(eCharacterClassType.Varnoth);
        var crabs = new[] { Crab(0, 3), Crab(2, 5), Crab(0, 9) };
        foreach (var crab in crabs) crab.IsRender = true;
        var chosen = new List<Commander?>();
        for (var i = 0; i < 4; i++)
        {
            Player.Battle.SwitchTarget(20, useLineCast: false, orderByPlayer: true);
            chosen.Add(Player.TargetCharacter);
        }
        Assert.Equal([crabs[0], crabs[1], crabs[2], crabs[0]], chosen);
        crabs[0].Battle.IsTargetPossible = false;
        Assert.Same(crabs[1], Player.Battle.FindNewTarget(20, 0, useRenderCull: true, useObstacle: true));
        Assert.Null(Player.Battle.FindNewTarget(4, 0, useRenderCull: true, useObstacle: true));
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
            Assert.Equal((false, (int)Player.NetworkSceneId), (IsStriking, _channel.TurnedTo));
            Global.UIManager.GetUI<UIConversationBox>()!.OnSkip();
            Frames(2);
            Assert.Equal(-1, _channel.TurnedTo);
        }
        Frames(2);
        var strokes = 0;
        crab.Battle.HealthPoint = crab.Battle.MaxHealthPoint;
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
        for (var i = 0; i < 5; i++) skills.Add(new t_skill_info { id = (int)type / 100 + 1 + i, level = 1 });
        Begin(world, SaltFlats, type);
        Level.BaseGameMgr!.IsChannelLoadingComplete = true;
        Player.Battle.HealthPoint = Player.Battle.MaxHealthPoint;
    }

    private void Play(eAutoModeType mode)
    {
        Global.GameManager.IngameSetting.AutoBattleMode = mode;
        Player.AiController!.SetAutoControl(mode);
    }

    private CircleIndicator Mark(Vector3 place, float radius)
    {
        var mark = new SceneObject("Fire").AddComponent<CircleIndicator>();
        mark.Transform.Position = place;
        (mark.Scale, mark.Angle, mark.lifeTime) = (2 * radius, 360, 1000);
        mark.OnShow();
        Level.GetGameMgr<BattleGameManager>()!.Dangers.Note(mark);
        return mark;
    }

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
