/*
 * Follows attacks from their table rows to the strokes, dashes and targets that come of them. The
 * tests share a player on a hunting field and put monsters around him where a target is needed.
 * They press the attack key or call the battle component directly, and check frame by frame that
 * movement is held while a stroke lasts and is released afterwards.
 */
using System.Numerics;
using CharacterSystem;

namespace Game.Tests.World.Battle;

/// <summary>Attacks between their rows and their blows.</summary>
public sealed class AttackTests : PlayHost
{
    private const int SaltFlats = 1101, TideCrab = 2001;

    /// <summary>The guardian whose skill lends its body.</summary>
    private const int Lender = 305;

    public AttackTests() => Begin(eWorldType.HuntingField, SaltFlats);

    /// <summary>
    /// The digits are taken out as the number and the letters on both sides are joined: Skill10b
    /// becomes Skillb and 10. Leading zeros fall away, and a name without digits has the number 0.
    /// </summary>
    [Theory]
    [InlineData("ACombo02", "ACombo", 2)]
    [InlineData("Attack", "Attack", 0)]
    [InlineData("Skill10b", "Skillb", 10)]
    public void A_trigger_is_a_word_and_a_number(string name, string letters, int number) =>
        Assert.Equal(new TriggerName(letters, number), TriggerName.Of(name));

    [Fact]
    public void Attacks_come_and_go_with_their_rows()
    {
        // The helper changes this very list, so the variable shows the new state after each call.
        var attacks = Player.Battle.attacks;
        var own = attacks.Count;
        // Three numbers add two attacks: 77 has no row and is passed over, here and in the
        // removal.
        AttackInfoHelper.Add(Player, [20011, 77, 20012]);
        Assert.Equal(own + 2, attacks.Count);
        AttackInfoHelper.Remove(Player, [20011, 77]);
        Assert.Equal((own + 1, 20012), (attacks.Count, attacks[^1].Info.TableIDX));
        // Unlike adding, this replaces what was there, so one attack remains.
        AttackInfoHelper.Create(Player, [10002]);
        Assert.Equal("ACombo02", Assert.Single(attacks).Info._tblAttack!.triggerName);
    }

    [Fact]
    public void The_feet_are_held_through_the_whole_chain_and_free_when_it_is_broken_off()
    {
        Window.Press(Key.Space);
        Frames(5);
        // Checked in each frame because a gap of a single frame between two strokes of the chain
        // would let the character slide.
        for (var i = 0; i < 150; i++)
        {
            Frames(1);
            Assert.True(Player.Movement.LockMovement && Player.IsOnState(QXComponent.AttackState) && Player.Battle.IsAttackMotionState, $"Free in frame {i}.");
        }
        Window.Release(Key.Space);
        Player.Battle.StopAllActions(null, gotoIdle: true, skillCancel: true);
        // Read without a frame in between: breaking off has to release the feet at once.
        Assert.Equal((false, false), (Player.Movement.LockMovement, Player.IsOnState(QXComponent.AttackState)));

        // What remains of the broken stroke frees nobody who strikes again.
        Frames(2);
        Hold(Key.Space, 25);
        // The broken stroke would have ended about now; its end must not release the lock that
        // belongs to the new one.
        Assert.True(Player.Movement.LockMovement);
        Frames(90);
        Assert.Equal((false, 0), (Player.Movement.LockMovement, Player.Battle.ComboAttackNum));
    }

    [Fact]
    public void A_stroke_that_ends_with_the_body_frees_nobody_in_the_next_one()
    {
        Hold(Key.Space, 10);
        var now = NetworkDevice.Now;
        // The body changes while the stroke begun above is still under way, so that stroke's end
        // falls into the time of the new body.
        Player.GuardianUseActiveSkill(Lender, now.AddSeconds(60), now.AddSeconds(12), useAttack: false);
        Frames(40);
        Assert.True(Player.GetTransformState());
        Window.Press(Key.Space);
        Frames(5);
        for (var i = 0; i < 100; i++)
        {
            Frames(1);
            Assert.True(Player.Movement.LockMovement, $"Free in frame {i}.");
        }
        Window.Release(Key.Space);
    }

    [Fact]
    public void Who_goes_on_striking_turns_to_the_next_when_one_falls()
    {
        var (first, next) = (Put(new Vector3(0, 0, 1.8f)), Put(new Vector3(0.9f, 0, 2.4f)));
        Frames(2);
        Window.Press(Key.Space);
        Frames(10);
        Assert.True(first == Player.TargetCharacter);
        // The monster stays in the scene and is merely no longer a possible target, which is
        // enough to make the attacker look for another.
        first.Battle.IsTargetPossible = false;
        Frames(60);
        Window.Release(Key.Space);
        Assert.True(next == Player.TargetCharacter);
        // Seen from the origin, the second monster lies at 0.9 / 2.56, about 0.35 to the side, so
        // 0.3 shows a real turn.
        Assert.True(Player.TF.Forward.X > 0.3f, $"The character looks along {Player.TF.Forward}.");
    }

    [Theory]
    [InlineData(1.5f, true)]
    [InlineData(-0.5f, false)]
    [InlineData(2.1f, false)] // The dash itself has a range, too.
    public void A_dash_closes_the_gap_to_the_reach_and_no_further(float gap, bool isNeeded)
    {
        var crab = Put(Vector3.Zero);
        var attack = Player.Battle.FindAttack("ACombo01")!;
        // Reach is measured from body to body, so the distance between the centres is the reach
        // plus both scaled radii. The gap is then added to that: 1.5 is out of reach, -0.5 within
        // it.
        var edge = attack.Info._tblAttack!.validMaxDistance + Player.Radius * Player.ScaleFactor + crab.Radius * crab.ScaleFactor;
        crab.SetPosition(new Vector3(0, 0, edge + gap));
        Player.TargetCharacter = crab;
        var dash = Player.AddQXComponent<QXAttackDashComponent>();
        dash.CheckAttackDash(attack);
        // The check merely sets the animator's flag; the movement starts with the separate call
        // below.
        Assert.Equal(isNeeded, Player.Anim!.GetAnimatorBool(CharacterAnimatorHash.DashAttack));
        if (!isNeeded) return;
        dash.AttackDash("ACombo01");
        Frames(60);
        Assert.False(dash.IsOnState());
        // The dash ends at the edge of the reach, not at the monster itself.
        Assert.Equal(attack.Info._tblAttack.validMaxDistance, Player.GetDistanceCommander(crab), 0.05f);
    }

    /// <summary>A small one at the character's heels hides no great one that comes after it.</summary>
    [Fact]
    public void Of_those_who_hunt_a_character_the_nearest_is_found_or_the_nearest_that_is_meant()
    {
        var (near, far, away) = (Put(new Vector3(0, 0, 3)), Put(new Vector3(0, 0, 6)), Put(new Vector3(0, 0, 30)));
        near.TargetCharacter = far.TargetCharacter = away.TargetCharacter = Player;
        Assert.Same(near, Player.Battle.FindHunter(15));
        Assert.Same(far, Player.Battle.FindHunter(15, foe => foe != near));
        // The one that is meant does hunt the player, but at 30 it lies beyond the range of 15,
        // and no other is offered in its place.
        Assert.Null(Player.Battle.FindHunter(15, foe => foe == away));
        // A target of -1 means that the near one hunts nobody any more, so the search passes on to
        // the next.
        Level.GetGameMgr<BattleGameManager>()!.OnNetAggroTarget(near.NetworkSceneId, -1);
        Assert.Same(far, Player.Battle.FindHunter(15));
    }

    private Monster Put(Vector3 place) => Meadow.Enter<Monster>(Meadow.MonsterOf(TideCrab, place));
}
