/*
 * Checks guardians in three settings: following a player in a meadow, alone as a model, and on the
 * preview stage of the guardian page. Enter and With give a player a guardian through the same
 * data the server would send, and the tests then advance frames and look at position, visibility
 * or animation. Models are used again after Release, so several tests check that nothing of an
 * earlier use clings to them. LookOn is needed before bones or visible parts are judged, since it
 * sets up the main camera.
 */
using System.Numerics;
using DB.game;
using Game.Tests.World.Commanders;
using MultiGame;
using GamePlay = Game.EnvironmentSettingManager.GamePlay;

namespace Game.Tests.Features.Guardian;

/// <summary>Guardians at the side of their friends, and alone on a stage.</summary>
public sealed class FollowerTests : CharacterHost
{
    /// <summary>Of one family; the first can get no further than level 10.</summary>
    private const int Wick = 301, FinestWick = 305;

    [Fact]
    public void It_flies_to_its_friend_catches_up_and_looks_where_its_friend_looks()
    {
        var own = Enter(Wick);
        var follower = own.Guardian!;
        Frames(180);
        // The lower bound matters as well: the follower keeps beside its friend and does not end
        // up inside him.
        Assert.InRange(Distance(own, follower), 0.2f, 1.5f);
        for (var i = 0; i < 90; i++)
        {
            // Movement is asked for anew in each of the 90 frames, so the friend gets well ahead
            // before the follower has to catch up.
            own.Movement.Move(Vector3.UnitX);
            Frames(1);
        }
        own.Movement.StopMoving();
        Frames(300);
        Assert.InRange(Distance(own, follower), 0.2f, 1.5f);
        Assert.InRange(Vectors.Angle(own.TF.Forward, follower.Transform.Forward), 0, 5);
        Assert.InRange(follower.Transform.Position.Y, 0.8f, 2.5f);
        // An exception that is only logged would not fail the test by itself.
        Assert.DoesNotContain(Logged, entry => entry.Kind == LogKind.Exception);
    }

    [Fact]
    public void It_arrives_in_a_dungeon_together_with_its_friend()
    {
        LookOn();
        var own = Enter(Wick);
        Frames(60);
        Assert.True(IsSeen(own));
        // The guardian is visible before the arrival, hidden 20 frames into it and visible again
        // 60 frames later, so it neither waits at the spot nor stays away.
        Global.StartRoutine(ArrivalScene.Play(own));
        Frames(20);
        Assert.False(IsSeen(own));
        Frames(60);
        Assert.True(IsSeen(own));
    }

    [Fact]
    public void It_is_gone_while_its_friend_is()
    {
        LookOn();
        var own = Enter(Wick);
        Frames(60);
        own.EnableCommander(false);
        Frames(2);
        Assert.False(IsSeen(own));
        // Its skill ends with the fall.
        ComeAnew(own);
        // Coming back from its skill would normally show it again; while its friend is disabled it
        // must stay hidden even after a full second or so of frames.
        Frames(60);
        Assert.False(IsSeen(own));
        own.EnableCommander(true);
        Frames(2);
        Assert.True(IsSeen(own));
    }

    [Theory]
    [InlineData(nameof(CharacterAnimatorHash.Dodge), 10)]
    [InlineData(nameof(CharacterAnimatorHash.StandDeath), 90)]
    public void When_its_skill_ends_it_comes_back_to_its_place_whatever_its_friend_is_doing(string movement, int frames)
    {
        LookOn();
        var own = Enter(Wick);
        Frames(60);
        // Noted while the friend stands still. Dodging and falling move his bones, and a place
        // measured from them at that moment would be a different one.
        var place = own.Guardian!.Place;
        own.Anim!.PlayAnimState(TextHash.Of(movement), 0);
        Frames(frames);
        ComeAnew(own);
        // The guardian is read from its friend again, so the check holds for whichever one he has
        // after the update.
        Assert.InRange(Vector3.Distance(place, own.Guardian!.Place), 0, 0.01f);
    }

    [Fact]
    public void Guardians_of_others_come_and_go_with_the_players_wish()
    {
        var meadow = new Meadow(eWorldType.HuntingField);
        meadow.EnterOwn();
        // The wish is set before the other player enters, so that he arrives with his guardian.
        Wish(1);
        var other = meadow.Enter<Player>(With(Wick, meadow.PlayerOf(eCharacterClassType.Nimsa, new Vector3(2, 0, 2))));
        Assert.NotNull(other.Guardian);
        // Guardians of others have no sound check attached.
        Assert.Null(other.Guardian.actorAnim!.checkSoundEvent);
        // Kept because other.Guardian becomes null, while the model itself must also be seen to be
        // switched off.
        var follower = other.Guardian;
        Wish(0);
        Assert.Null(other.Guardian);
        Assert.False(follower.Owner.Active);
        // Its great form ends.
        other.GuardianEndTransform();
        Assert.Null(other.Guardian);
        Wish(1);
        Assert.NotNull(other.Guardian);

        static void Wish(int value)
        {
            // The value is stored first and the event sent after it, so that listeners find the
            // new value.
            Global.EnvironmentSettingManager.SetGamePlay(GamePlay.OtherUserGuardian, value);
            Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.ChangeEnvironmentOption);
        }
    }

    /// <summary>
    /// The crown depends on the level: Wick has it at 10, not at 9. The sparks depend on the skills
    /// learnt: for Wick a first value of 10 is enough, while FinestWick needs 10 and 10, and 10 and
    /// 9 is too little.
    /// </summary>
    [Theory]
    [InlineData(Wick, 1, 9, 0, false, false)]
    [InlineData(Wick, 9, 10, 0, false, true)]
    [InlineData(Wick, 10, 10, 0, true, true)]
    [InlineData(FinestWick, 29, 10, 9, false, false)]
    [InlineData(FinestWick, 29, 10, 10, false, true)]
    public void Who_has_learnt_everything_wears_a_crown_and_who_knows_all_sparkles(int kind, int level, byte first, byte second, bool hasCrown, bool hasSparks)
    {
        var alone = GuardianCreateHelper.CreateGuardian(kind, level, [first, second], null, eObjectLayer.UIModel)!;
        Assert.Equal((hasCrown, hasSparks), Worn(alone));
        // The model also serves one that has further to go.
        alone.UpdateInfo(FinestWick, level, [0, 0]);
        Assert.Equal((false, false), Worn(alone));
    }

    [Fact]
    public void In_the_world_it_stands_in_the_worlds_light()
    {
        var own = new Meadow(eWorldType.HuntingField).EnterOwn();
        var shown = GuardianCreateHelper.CreateGuardian(Wick, 1, [0, 0], null, eObjectLayer.UIModel)!;
        Frames(3);
        Assert.True(HasOwnLight());
        shown.Release(false);
        own.ChangeGuardian(Wick, 1, [0, 0]);
        Frames(3);
        // The released model is the one the player gets, so its own light from the page must have
        // been switched off for the world.
        Assert.Same(shown, own.Guardian);
        Assert.False(HasOwnLight());

        bool HasOwnLight() => shown.Parts[0].Material!.HasKeyword("USERLIGHT_ON");
    }

    [Fact]
    public void Alone_it_stays_and_does_what_it_is_asked_for()
    {
        var alone = GuardianCreateHelper.CreateGuardian(Wick, 1, [0, 0], null, eObjectLayer.UIModel)!;
        Frames(5);
        // Moved away from where it was made, so that a skill which pulled it back to some fixed
        // place would be noticed.
        alone.Transform.Position = new Vector3(5, 1, 0);
        alone.SetState(global::Game.Guardian.GuardianState.Skill);
        Frames(20);
        Assert.Equal(TextHash.Of("Skill"), alone.GetComponentInChildren<Animator>()!.CurrentState().NameHash);
        Frames(90);
        Assert.Equal(new Vector3(5, 1, 0), alone.Transform.Position);
        alone.Release(disappear: true);
        // Disappearing takes time, and the model is switched off only at its end.
        Frames(110);
        Assert.False(alone.Owner.Active);
        // The next one to use the model finds it whole.
        var next = GuardianCreateHelper.CreateGuardian(Wick, 1, [0, 0], null, eObjectLayer.UIModel)!;
        // The same object comes back, so the fading and the skill animation must have been undone.
        Assert.Same(alone, next);
        Frames(30);
        Assert.Equal(TextHash.Of("Idle"), next.GetComponentInChildren<Animator>()!.CurrentState().NameHash);
    }

    [Fact]
    public void On_its_stage_one_sees_the_light_in_which_it_grows()
    {
        var stage = Assets.Load<SceneObject>("Prefabs/Stages/GuardianStage")!.Copy().GetComponent<UIGuardianPreviewScene>()!;
        stage.LoadMainGuardianModel(Wick, 1, [0, 0]);
        Frames(3);
        stage.MainGuardianAction(global::Game.Guardian.GuardianState.LevelUp);
        Frames(45);
        var light = Assert.Single(Scenes.FindComponents<RecycleObject>(), static started => started.Name.Contains("FX_Rise"));
        // Shifts the camera's layer mask right by the light's layer and keeps the lowest bit: for
        // layer 5 the mask must contain 32, otherwise the camera would not draw the light.
        Assert.NotEqual(0, stage.Camera.Layers >> light.Owner.Layer & 1);
    }

    [Fact]
    public void Who_was_only_compared_leaves_the_stage_also_when_another_page_hides_it()
    {
        var stage = Assets.Load<SceneObject>("Prefabs/Stages/GuardianStage")!.Copy().GetComponent<UIGuardianPreviewScene>()!;
        var (own, other) = (new t_guardian { id = Wick, level = 1, passive_level = [0, 0] }, new t_guardian { id = FinestWick, level = 1, passive_level = [0, 0] });
        stage.LoadGuardian(own, GuardianPreviewState.FocusMain);
        stage.LoadGuardian(other, GuardianPreviewState.FocusSub);
        Frames(2);
        // Going back to the first guardian sends the compared one away. Hiding the stage at once
        // interrupts this, and after 120 frames on show only one may be left.
        stage.LoadGuardian(own, GuardianPreviewState.MainReSelected);
        stage.Show(false);
        Frames(2);
        stage.Show(true);
        Frames(120);
        Assert.Single(stage.Owner.GetComponentsInChildren<global::Game.Guardian>());
    }

    [Fact]
    public void On_its_stage_the_great_form_stands_in_the_same_light()
    {
        var stage = Assets.Load<SceneObject>("Prefabs/Stages/GuardianStage")!.Copy().GetComponent<UIGuardianPreviewScene>()!;
        stage.LoadGuardianTransform(TBL.Guardian.Guardian.Map_[FinestWick]);
        Frames(30);
        var parts = stage.Transform.Find("Form")!.Owner.GetComponentsInChildren<SkinnedMeshRenderer>();
        // Assert.All passes on an empty list, so a form without a body has to be ruled out first.
        Assert.NotEmpty(parts);
        Assert.All(parts, static part => Assert.True(part.Material!.HasKeyword("USERLIGHT_ON")));
    }

    [Fact]
    public void On_its_stage_a_light_shines_for_everybody_who_is_chosen_as_companion()
    {
        var light = Assets.Load<SceneObject>("Prefabs/Stages/GuardianStage")!.Copy().GetComponent<UIGuardianPreviewScene>()!.fxGuardianEquip!;
        // The second round shows that switching the light off and on starts it again, not only the
        // first time.
        for (var chosen = 0; chosen < 2; chosen++)
        {
            light.SetActive(false);
            light.SetActive(true);
            Frames(10);
            Assert.Contains(light.GetComponentsInChildren<Particles>(), static part => part.Count > 0);
            Frames(120);
        }
    }

    /// <summary>Every row has a body, a sign, a skill and, where it says so, a great form with three strokes.</summary>
    [Fact]
    public void All_guardians_can_be_brought_to_life()
    {
        foreach (var row in TBL.Guardian.Guardian.Array_)
        {
            var guardian = GuardianCreateHelper.CreateGuardian(row.ID, 1, [0, 0], null, eObjectLayer.UIModel);
            Assert.True(guardian?.Parts.Count > 0, $"{row.ID} has no body.");
            // Given back before the next row, so models do not pile up over the whole table.
            guardian!.Release(false);
            // The key adds the highest level to the growth type, so this looks for the row of the
            // last level.
            Assert.True(TBL.Guardian.BaseGrowth.Map_.ContainsKey(row.GrowthTypeID + row.MaxLevel), $"{row.ID} cannot grow up.");
            Assert.True(TBL.Guardian.Active.Map_.TryGetValue(row.ActiveID, out var skill) && TBL.Buff.BuffInfo.Map_.ContainsKey(skill.StatHudBuffID), $"{row.ID} has no skill.");
            // 0 stands for a guardian without a great form; there is no row to look up.
            if (row.GuardianTransformID == 0) continue;
            var form = TBL.GuardianTransform.GuardianTransform.Map_[row.GuardianTransformID];
            Assert.All(form.AttackID, attack => Assert.True(TBL.Skill.Attack.Map_[attack].isTransformAttack));
        }
        Assert.Equal(15, TBL.Guardian.Guardian.Array_.DistinctBy(row => row.GroupID).Count());
    }

    private static Player Enter(int guardian)
    {
        var meadow = new Meadow(eWorldType.HuntingField);
        var own = meadow.EnterOwn();
        // Goes through the update that a change of guardian brings, so own.Guardian is set before
        // Enter returns.
        own.UpdateGuardian(eGuardianNetPlayerChangeType.GuardianChange, new GuardianInfo { GuardianID = guardian, Level = 1, PassiveLevel = [0, 0] }, new GuardianLastActiveInfo());
        return own;
    }

    /// <summary>Bodies that no camera sees keep their bones at rest.</summary>
    private static void LookOn()
    {
        var camera = new SceneObject("Camera").AddComponent<Camera>();
        camera.IsMain = true;
        camera.Transform.Position = new Vector3(0, 1, -8);
    }

    private static bool IsSeen(Player friend) => friend.Guardian!.Parts[0].Owner.Active;

    /// <summary>As when its skill has ended.</summary>
    private static void ComeAnew(Player friend) =>
        friend.UpdateGuardian(eGuardianNetPlayerChangeType.EndActive, new GuardianInfo { GuardianID = Wick, Level = 1, PassiveLevel = [0, 0] }, new GuardianLastActiveInfo());

    private static NetPlayer With(int guardian, NetPlayer peer)
    {
        peer.GuardianInfo = new GuardianInfo { GuardianID = guardian, Level = 1, PassiveLevel = [0, 0] };
        return peer;
    }

    /// <summary>
    /// Height is left out, since the follower hovers; the flight test checks it separately.
    /// </summary>
    private static float Distance(Player friend, global::Game.Guardian follower) =>
        Vector3.Distance(friend.TF.Position with { Y = 0 }, follower.Transform.Position with { Y = 0 });

    /// <summary>
    /// Gives the crown first and the sparks second. A child that is missing counts as not worn,
    /// just like one that is switched off.
    /// </summary>
    private static (bool, bool) Worn(global::Game.Guardian guardian) =>
        (Utility.FindChildByName(guardian.Transform, "Guardian_Common_Crown01") is { Owner.Active: true }, Utility.FindChildByName(guardian.Transform, "FX_Guardian_Rim_Loop01") is { Owner.Active: true });
}
