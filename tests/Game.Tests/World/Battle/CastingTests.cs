/*
 * Casts the character's skills through Battle.BeginSkill and Battle.EndSkill, or through the
 * controller's buttons and keys, and checks the blows, cool-downs, points and targets that follow.
 * Enter has to come first in a test: it connects a SkillChannel as the server, fills the skill
 * list and starts the field. A test can then set the channel's Answer to success, refusal or null
 * for silence, or let its Meanwhile action run during the wait, and read the requests from Asked
 * and the hits from Blows. ShowButtons follows Enter where a test needs the page with the buttons.
 */
using System.Numerics;
using System.Reflection;
using DB.game;
using Engine.UI;
using MultiGame;
using Shared;
using UIExtension;
using GamePlay = Game.EnvironmentSettingManager.GamePlay;

namespace Game.Tests.World.Battle;

/// <summary>Skills from the press to the last step of their motion, with a channel that answers in every way.</summary>
public sealed class CastingTests : PlayHost
{
    private const int SaltFlats = 1101, Chandler = 1005;
    private const int Press = 301, Chain = 101, WholeWeight = 103, Charge = 105, Channel = 201, Waves = 505;

    private SkillChannel _channel = null!;

    private CharacterBattle Battle => Player.Battle;

    /// <summary>
    /// The ids run from 101 to 605: the hundreds go from 1 to 6 and the last digit from 1 to 5. So
    /// i = 0 gives 101, i = 7 gives 203 and i = 29 gives 605.
    /// </summary>
    public static TheoryData<int> Skills => [.. Enumerable.Range(0, 30).Select(static i => (i / 5 + 1) * 100 + i % 5 + 1)];

    /// <summary>Who can cast again and walk away is free.</summary>
    private bool IsFree => !Battle.skillLock && !Battle.skillVerifying && !Battle.IsSkillMotionState && !Battle.IsChargingState && !Battle.IsChanneling
        && !Player.Movement.LockMovement;

    [Theory]
    [MemberData(nameof(Skills))]
    public void Every_skill_comes_to_its_blow_cools_down_and_leaves_the_character_free(int id)
    {
        var skill = Enter(id);
        // Waves cannot be cast without points, and three are enough, as
        // Some_skills_gather_points_for_another shows.
        if (id == Waves) skill.AddStackPoint(3);
        Assert.True(Await(Battle.BeginSkill(skill)));
        // A charge needs time to fill, and one let go too early strikes nobody. The state is asked
        // as well as the id, so that other skills that charge get the longer time too.
        Frames(id == Charge || Battle.IsChargingState ? 90 : 40);
        // The same call is made for skills that are not held, so letting go must do them no harm
        // either.
        Await(Battle.EndSkill(skill, false));
        Frames(150);
        Assert.Contains(id, _channel.Blows);
        Assert.True(IsFree);
        Assert.InRange(skill.RemainCoolTime, 0.5f, 6);
        // The character is free by now, so it is the cool-down that refuses the skill.
        Assert.False(Battle.IsEnableUseSkill(skill));
        Assert.DoesNotContain(Logged, entry => entry.Kind is LogKind.Exception or LogKind.Error);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Marks_on_the_ground_and_a_shaking_view_are_the_players_choice(int isWanted)
    {
        var skill = Enter(WholeWeight);
        Global.EnvironmentSettingManager.SetGamePlay(GamePlay.SkillIndicator, isWanted);
        Global.EnvironmentSettingManager.SetGamePlay(GamePlay.CameraEffect, isWanted);
        Assert.True(Await(Battle.BeginSkill(skill)));
        var isMarked = false;
        // The mark may show during a part of the motion, so it is looked for in each frame. A
        // single look at the end could miss it.
        for (var frame = 0; frame < 90; frame++)
        {
            Frames(1);
            isMarked |= Player.IsPlayingIndicator();
        }
        // The shakes are kept in a private field that is found by its name. If it is renamed,
        // GetField returns null and this test throws.
        var shakes = (CameraShakes)typeof(QXFollowCamera).GetField("_shakeCameras", BindingFlags.Instance | BindingFlags.NonPublic)!.GetValue(Follower)!;
        // With the settings at 1 there must be a mark and one shake, with 0 neither.
        Assert.Equal((isWanted == 1, isWanted), (isMarked, shakes.Count));
    }

    /// <summary>No answer, a refusal and a blow meanwhile may cost the skill, but never the next one.</summary>
    [Theory]
    [InlineData(Press)]
    [InlineData(Chain)]
    [InlineData(Charge)]
    [InlineData(Channel)]
    public void Whatever_becomes_of_a_press_the_next_one_counts(int id)
    {
        var skill = Enter(id);
        // Null is no answer at all, the other a refusal. Both must fail the cast and leave nothing
        // locked behind.
        foreach (var answer in (eSERVER_ERROR?[])[null, eSERVER_ERROR.FAILURE_IGNORE])
        {
            _channel.Answer = answer;
            Assert.False(Await(Battle.BeginSkill(skill)));
            Assert.True(IsFree);
        }

        _channel.Answer = eSERVER_ERROR.SUCCESS;
        var blow = Player.AddQXComponent<Thrown>();
        // The character is thrown while the request is under way, so even a success arrives too
        // late to start the motion.
        _channel.Meanwhile = blow.Process;
        Await(Battle.BeginSkill(skill));
        Frames(2);
        Assert.False(Battle.IsSkillMotionState || Battle.IsChargingState || Battle.IsChanneling);
        // The thrown state is ended and Meanwhile cleared, or the last cast would be interrupted
        // in the same way.
        blow.ExitProcess();
        _channel.Meanwhile = null;
        Assert.True(IsFree);

        // The interrupted cast may have begun to cool, which would refuse the last press for a
        // reason that is not tested here.
        Battle.InitializeSkillInfos();
        Assert.True(Await(Battle.BeginSkill(skill)));
    }

    /// <summary>
    /// The answer is changed after the skill has begun with success, so the silence or refusal
    /// meets the request that ends it. The character must come free all the same.
    /// </summary>
    [Theory]
    [InlineData(Charge, null)]
    [InlineData(Charge, eSERVER_ERROR.FAILURE_IGNORE)]
    [InlineData(Channel, null)]
    [InlineData(Channel, eSERVER_ERROR.FAILURE_IGNORE)]
    public void What_is_held_ends_with_its_button_also_without_a_server(int id, eSERVER_ERROR? answer)
    {
        var skill = Enter(id);
        Await(Battle.BeginSkill(skill));
        Frames(90);
        Assert.False(IsFree);
        _channel.Answer = answer;
        Await(Battle.EndSkill(skill, false));
        Frames(60);
        Assert.True(IsFree);
    }

    [Theory]
    [InlineData(Charge)]
    [InlineData(Channel)]
    public void Who_is_hit_hard_lets_go_of_everything(int id)
    {
        var skill = Enter(id);
        Await(Battle.BeginSkill(skill));
        Frames(60);
        // Plays the hit directly. Both hold states must be gone at once, before a frame has
        // passed, while the rest may take up to 60 frames to come free.
        Battle.StopAllActions(Battle.verifyingSkill, gotoIdle: true, skillCancel: true);
        Assert.False(Battle.IsChargingState || Battle.IsChanneling);
        Frames(60);
        Assert.True(IsFree);
        // The finger that still lies on the button changes nothing.
        var asked = _channel.Asked.Count;
        Await(Battle.EndSkill(skill, false));
        Assert.Equal(asked, _channel.Asked.Count);
    }

    [Fact]
    public void Who_is_thrown_amid_the_answer_has_spent_his_points_as_the_server_counts()
    {
        var waves = Enter(Waves);
        waves.AddStackPoint(3);
        Assert.True(Await(Battle.BeginSkill(waves)));
        Frames(90);
        // Set after the cast has begun, so the throw falls into the wait for the release. The
        // motion is cut off, yet the three points must be gone.
        _channel.Meanwhile = Player.AddQXComponent<Thrown>().Process;
        Await(Battle.EndSkill(waves, false));
        Assert.Equal((false, 0), (Battle.IsSkillMotionState, waves.StackPoint));
    }

    [Fact]
    public void What_nobody_lets_go_of_ends_when_nothing_is_left_to_hold()
    {
        var skill = Enter(Charge);
        Await(Battle.BeginSkill(skill));
        // Nobody calls EndSkill here, so the release that the channel notes must come from the
        // charge itself when its time is up.
        Frames(300);
        Assert.Equal(["charge", "release"], _channel.Asked);
        Assert.True(IsFree);
    }

    [Fact]
    public void A_channel_that_has_struck_cools_however_short_it_was()
    {
        var skill = Enter(Channel);
        Await(Battle.BeginSkill(skill));
        // Waits for the first blow and lets go right after it, which gives the shortest channel
        // that has struck.
        FramesUntil(() => _channel.Blows.Count > 0);
        Await(Battle.EndSkill(skill, false));
        Assert.True(skill.RemainCoolTime > 0);
    }

    [Fact]
    public void A_forbidden_place_is_so_in_both_sets_until_it_is_free_in_both()
    {
        // Enter has learnt 101 to 105, so 104 is found as well.
        var (first, other) = (Enter(Chain), Battle.FindSkill(WholeWeight + 1)!);
        var controller = ShowButtons();
        var buttons = controller.IngameControl!;
        Ban(true);
        Assert.True(Battle.IsBanSkill(first.Info.TableIDX) && Battle.IsBanSkill(other.Info.TableIDX));
        // The ban was set while one set was on the buttons and is lifted while the other is.
        // Lifting by place must clear the skills of both sets, or an index would stay behind in
        // BanSkillIndex.
        controller.OnClickSwitchSkillSet();
        Frames(60);
        Ban(false);
        Assert.Empty(Battle.BanSkillIndex);

        void Ban(bool isBanned)
        {
            for (var place = 0; place < buttons.skillButtonInfos.Length; place++) buttons.SetBanSkillSlot(place, isBanned);
        }
    }

    [Fact]
    public void A_charge_ends_with_its_key_also_when_the_other_set_is_on_the_buttons_by_then()
    {
        Enter(Charge);
        var controller = ShowButtons();
        Frames(2);
        // The controller takes the place of a button and not a skill id, so the place is looked up
        // first.
        controller.OnPressSkillButton(controller.Skills.FindIndex(static skill => skill.Info.TableIDX == Charge));
        Frames(90);
        // The pressed place now shows another skill. The charge must go on, and the release must
        // end the skill that was begun and not the one shown there.
        controller.OnClickSwitchSkillSet();
        Frames(2);
        Assert.True(Battle.IsChargingState);
        controller.OnReleaseAllSkillButtons(true);
        Frames(5);
        Assert.False(Battle.IsChargingState);
    }

    [Fact]
    public void A_skill_that_waited_strikes_the_next_one_when_the_first_has_felled_its_target()
    {
        Enter(401);
        var controller = ShowButtons();
        var (near, next) = (Meadow.Enter<Monster>(Meadow.MonsterOf(2001, new Vector3(0, 0, 4))), Meadow.Enter<Monster>(Meadow.MonsterOf(2001, new Vector3(0, 0, 8))));
        Frames(5);
        // The first push picks the nearer crab, four units ahead, as its target.
        Push(401);
        Frames(10);
        Assert.Same(near, Player.TargetCharacter);
        // Pushed while the first skill is still in motion, so it has to wait. Its target dies in
        // the meantime, and it must turn to the crab at eight units.
        Push(402);
        near.Battle.Die(-1);
        Frames(100);
        Assert.Same(next, Player.TargetCharacter);

        // Presses and lets go without a frame between, as a short tap.
        void Push(int id)
        {
            controller.OnPressSkillButton(controller.Skills.FindIndex(skill => skill.Info.TableIDX == id));
            controller.OnReleaseAllSkillButtons(true);
        }
    }

    /// <summary>Also who fights by itself, and holds no button.</summary>
    [Fact]
    public void Who_charges_aims_at_the_next_one_when_the_target_falls()
    {
        var skill = Enter(Charge);
        var (near, next) = (Meadow.Enter<Monster>(Meadow.MonsterOf(2001, new Vector3(0, 0, 4))), Meadow.Enter<Monster>(Meadow.MonsterOf(2001, new Vector3(0, 0, 8))));
        Frames(5);
        Player.SetTargetCharacter(near, lookAt: false, attachedFx: false);
        Await(Battle.BeginSkill(skill));
        // The target falls right after the charge has begun. Ten frames are too few to fill it, so
        // the new aim must come while the charge still runs.
        near.Battle.Die(-1);
        Frames(10);
        Assert.Same(next, Player.TargetCharacter);
    }

    [Fact]
    public void A_channel_ends_where_somebody_begins_to_speak()
    {
        Enter(Channel);
        var controller = ShowButtons();
        Frames(2);
        controller.OnPressSkillButton(controller.Skills.FindIndex(static skill => skill.Info.TableIDX == Channel));
        Frames(30);
        Assert.True(Battle.IsChanneling);
        // The button is still down and nobody calls EndSkill, so it is the talk that must end the
        // channel.
        Global.QuestManager.OpenConversationBox(Chandler, null);
        Frames(30);
        Assert.False(Battle.IsChanneling);
    }

    /// <summary>Whom it was meant for has fallen, or spares who has listened.</summary>
    [Fact]
    public void A_skill_that_was_pressed_ahead_is_cast_neither_during_a_talk_nor_after_it()
    {
        Enter(Press);
        var controller = ShowButtons();
        // Reserves the skill directly instead of pressing during another motion. Then 60 frames
        // pass during the talk and 60 after it, and the channel must not be asked in either.
        controller.SetReserveSkill(0);
        Global.QuestManager.OpenConversationBox(Chandler, null);
        Frames(60);
        Global.UIManager.GetUI<UIConversationBox>()!.OnComplete();
        Frames(60);
        Assert.Empty(_channel.Asked);
    }

    [Fact]
    public void A_charge_that_has_not_filled_costs_nothing()
    {
        var skill = Enter(Charge);
        Await(Battle.BeginSkill(skill));
        // Thirty frames are too few to fill the bar. Letting go then sends no release, so Asked
        // holds the charge alone and no cool-down begins.
        Frames(30);
        Await(Battle.EndSkill(skill, false));
        Assert.Equal(["charge"], _channel.Asked);
        Assert.Equal(0, skill.RemainCoolTime);
    }

    [Fact]
    public void The_player_reads_why_a_charge_comes_to_nothing()
    {
        var skill = Enter(Charge);
        Player.AddQXComponent<QXCharActionKnockback>();
        Global.UIManager.OpenHUD<UIHuntFieldHUD>();
        Global.UIManager.hud!.Init();
        Frames(2);
        Begin();
        LetGo();
        Assert.Equal("Hold the button until the bar is full.", Told());

        // The second try can begin at once because a charge that has not filled does not cool.
        // This time a blow ends it before the button is let go, and the message must name the blow
        // instead.
        Begin();
        Battle.KnockBack(null, new KnockBackData { knockBackMotionType = eKnockBackMotionType.KnockBack, knockBackVelocity = Vector3.UnitZ, knockBackDamping = 1 });
        LetGo();
        Assert.Equal("A blow got in first.", Told());

        void Begin()
        {
            Await(Battle.BeginSkill(skill));
            Frames(30);
            // Makes sure that the charge runs, so the message read later is about how it ended and
            // not about a failed start.
            Assert.True(Battle.IsChargingState);
        }

        void LetGo()
        {
            Await(Battle.EndSkill(skill, false));
            Frames(2);
        }
    }

    [Fact]
    public void The_player_reads_what_stops_the_feet()
    {
        Enter(Press);
        Global.UIManager.OpenHUD<UIHuntFieldHUD>();
        Global.UIManager.hud!.Init();
        Frames(2);
        // The wounded state holds the feet. The message comes when the player tries to walk, hence
        // the key.
        Player.AddQXComponent<DamageProcess>().BeginProcess();
        Window.Press(Key.W);
        Frames(3);
        Assert.Equal("A blow got in first.", Told());
    }

    [Fact]
    public void A_skill_that_a_blow_breaks_off_cools_all_the_same()
    {
        var skill = Enter(Press);
        Player.AddQXComponent<QXCharActionKnockback>();
        Await(Battle.BeginSkill(skill));
        // Eight frames bring the skill into its motion but not yet to its blow, so Blows must stay
        // empty while the cool-down runs as if it had struck.
        Frames(8);
        Battle.KnockBack(null, new KnockBackData { knockBackMotionType = eKnockBackMotionType.KnockBack, knockBackVelocity = Vector3.UnitZ, knockBackDamping = 4 });
        Frames(100);
        Assert.Empty(_channel.Blows);
        Assert.InRange(skill.RemainCoolTime, 3, 6);
    }

    /// <summary>A leap ends at the target, a sweep steps up to it, and who strikes on his way back stays within reach.</summary>
    [Theory]
    [InlineData(103, 6)]
    [InlineData(501, 6.5f)]
    [InlineData(502, 5)]
    [InlineData(503, 7)]
    [InlineData(503, 1.5f)]
    [InlineData(603, 4)]
    public void A_blow_comes_to_who_stands_a_step_too_far_away(int id, float away)
    {
        var skill = Enter(id);
        var crab = Meadow.Enter<Monster>(Meadow.MonsterOf(2001, new Vector3(0, 0, away)));
        Frames(5);
        Player.SetTargetCharacter(crab, lookAt: false, attachedFx: false);
        Assert.True(Await(Battle.BeginSkill(skill)));
        Frames(100);
        // An oldDamage of null means that the crab was never hit, and this fails as well.
        Assert.Equal(id, crab.Battle.oldDamage?.AttackID);
        Assert.True(Player.TF.Position.Z < away, "The character has run through its target.");
    }

    [Fact]
    public void One_press_at_a_time()
    {
        var skill = Enter(Press);
        // The first press is not awaited, so the second one comes while the first still waits for
        // its answer. It must be refused without a request of its own.
        var first = Battle.BeginSkill(skill);
        Assert.False(Await(Battle.BeginSkill(skill)));
        Assert.True(Await(first));
        Assert.Equal(["press"], _channel.Asked);
        // The answer is in, but the motion still runs, and that is the reason that the player is
        // told.
        Frames(5);
        Assert.Equal((false, "Your last skill is not over yet."), (Battle.IsEnableAttack(null), TextExtension.GetMessageText(Battle.WhyNotAttack())));
    }

    /// <summary>Keys turn pages in a conversation, and may be let go while everybody is held. Whoever presses one leaves the way that he is led.</summary>
    [Fact]
    public void Keys_cast_only_when_they_may_and_never_stay_down()
    {
        Enter(Press);
        var (game, controller) = (Level.BaseGameMgr!, Player.PlayerController!);
        controller.SetSkillInfos(Player.characterPosture);
        controller.IsEnableInput = false;
        Window.Press(Key.Digit1);
        Frames(3);
        Assert.False(controller.IsPressingSkillButtons);
        // Let go while input is off, so that the next press is a new one once input is back.
        Window.Release(Key.Digit1);
        controller.IsEnableInput = true;
        Frames(3);

        // The character is being led to a far place. The key press must end that and count as a
        // press at the same time.
        Global.AutoMoveManager.SetAutoMove(AutoMoveManager.TargetType.Position, SaltFlats, -1, new Vector3(0, 0, 30), 2);
        Window.Press(Key.Digit1);
        Frames(3);
        Assert.Equal((true, false), (controller.IsPressingSkillButtons, Global.AutoMoveManager.IsAutoMove));
        game.IsStopAllAction = true;
        Frames(3);
        // The key comes up while all action is stopped. Once action goes on, the controller must
        // still notice that it is no longer down.
        Window.Release(Key.Digit1);
        Frames(3);
        game.IsStopAllAction = false;
        Frames(3);
        Assert.False(controller.IsPressingSkillButtons);
    }

    [Fact]
    public void A_chain_goes_on_link_by_link_and_cools_as_one()
    {
        var first = Enter(Chain);
        var (second, third) = (Battle.FindSkill(102)!, Battle.FindSkill(103)!);
        foreach (var link in (Skill[])[first, second, third])
        {
            Assert.True(Await(Battle.BeginSkill(link)));
            // Long enough for the blow of this link, and short enough for the next one to count:
            // the chain still waits after 170 frames, as the next test shows.
            Frames(100);
        }
        Assert.Equal(["link 1", "link 2", "link 3"], _channel.Asked);
        Assert.Equal([101, 102, 103], _channel.Blows);
        Assert.All([first, second, third], link => Assert.True(link.RemainCoolTime > 2));
    }

    [Fact]
    public void A_chain_that_is_broken_off_begins_to_cool_then()
    {
        var first = Enter(Chain);
        Await(Battle.BeginSkill(first));
        // The second link can still be pressed after 170 frames. Forty more close that time, and
        // the first link's cool-down must then stand near its full 6, so it was counted from the
        // break and not from the press.
        Frames(170);
        Assert.True(Battle.FindSkill(102)!.RemainInputCoolTime > 0);
        Frames(40);
        Assert.True(Battle.FindSkill(102)!.IsChangeSkill);
        Assert.Equal(6, first.RemainCoolTime, 0.5f);
    }

    [Fact]
    public void Some_skills_gather_points_for_another()
    {
        var waves = Enter(Waves);
        foreach (var feeder in (int[])[501, 502, 503])
        {
            // Asked before each feeder, so Waves must be refused with none, one and two of them
            // cast, and be ready after the third.
            Assert.False(Battle.IsEnableUseSkill(waves));
            Await(Battle.BeginSkill(Battle.FindSkill(feeder)!));
            Frames(120);
        }
        Assert.True(Battle.IsEnableUseSkill(waves));
        Await(Battle.BeginSkill(waves));
        Frames(90);
        Await(Battle.EndSkill(waves, false));
        Assert.Equal(0, waves.StackPoint);
    }

    /// <summary>
    /// Gives the first line of text in the message widget, or an empty string if it shows none. The
    /// page must have been opened before.
    /// </summary>
    private static string Told() =>
        Global.UIManager.FindChildHUD<UIScreenMessageWidget>(eHUDName.ScreenMessage)!.Owner.GetComponentsInChildren<TextGraphic>() is [var line, ..] ? line.Text : "";

    /// <summary>The character enters who has this skill and has learnt all of its class.</summary>
    private Skill Enter(int id)
    {
        _channel = new SkillChannel { Reached = id };
        Await(Global.NetworkDevice.SetGameChannelRoomPrx(_channel, localServer: true));
        var own = Global.DataManager.GameDataTable;
        own.skillList.Clear();
        // Learns all five skills of the group, so an id of 403 gives 401 to 405. It has to happen
        // before Begin, as the character takes his skills from this list.
        for (var i = 1; i <= 5; i++) own.skillList.Add(new t_skill_info { id = id / 100 * 100 + i, level = 1 });
        // The class follows from the hundreds of the id: 505 gives 5 and so the class with the
        // value 50000.
        Begin(eWorldType.HuntingField, SaltFlats, (eCharacterClassType)(id / 100 * 10_000));
        Level.BaseGameMgr!.IsChannelLoadingComplete = true;
        return Battle.FindSkill(id)!;
    }

    /// <summary>The page over the world, with the character's skills on its buttons.</summary>
    private PlayerController ShowButtons()
    {
        Global.UIManager.OpenHUD<UIHuntFieldHUD>();
        Global.UIManager.hud!.Init();
        var controller = Player.PlayerController!;
        // The widget is assigned before the skill set is initialized, because the skills are laid
        // on its buttons.
        controller.IngameControl = Global.UIManager.hud!.GetIngameControlWidget();
        controller.InitializeSkillset(Player.characterPosture, changeFx: false);
        return controller;
    }

    /// <summary>
    /// Counts as thrown through its StateID and adds no motion or timing of its own, so a test
    /// decides with Process and ExitProcess when the state begins and ends.
    /// </summary>
    private sealed class Thrown : QXComponent
    {
        public override int StateID => KnockbackState;
    }
}
