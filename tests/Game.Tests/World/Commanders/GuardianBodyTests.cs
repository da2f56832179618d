/*
 * Checks how a player changes into the body lent by a guardian's skill and back again. The skill
 * starts through GuardianUseActiveSkill, or is already running in the data of a peer who enters,
 * and it ends with an EndActive change. GetTransformState tells whether the change is in force,
 * and GetActorObject gives the body in use at that moment. Bodies and movements need frames to
 * follow, so most tests let some pass between a step and its check.
 */
using MultiGame;

namespace Game.Tests.World.Commanders;

/// <summary>Players who borrow the body of their guardian.</summary>
public sealed class GuardianBodyTests : CharacterHost
{
    /// <summary>The one guardian whose skill lends its body.</summary>
    private const int Lender = 305;

    /// <param name="isThere">Who was thrown off the arena is not seen before he gets up.</param>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_other_body_is_the_players_until_the_skill_ends(bool isThere)
    {
        var meadow = new Meadow(eWorldType.HuntingField);
        var own = meadow.EnterOwn();
        Frames(10);
        // Kept from before the change, to prove later that the very same body comes back and that
        // the player has moved.
        var (body, place) = (own.GetActorObject()!, own.TF.Position);
        var now = NetworkDevice.Now;
        // Both times lie far beyond the frames that run here, so the skill ends only by the
        // EndActive below.
        own.GuardianUseActiveSkill(Lender, now.AddSeconds(60), now.AddSeconds(12), useAttack: false);
        Frames(20);
        Assert.True(own.GetTransformState());
        Assert.NotSame(body, own.GetActorObject());
        // The own body is switched off but kept, so that it can be switched on again.
        Assert.Equal((false, true), (body.Owner.Active, own.GetActorObject()!.Owner.Active));

        for (var i = 0; i < 30; i++)
        {
            own.Movement.Move(System.Numerics.Vector3.UnitX);
            Frames(1);
        }
        Assert.True(own.TF.Position.X > place.X + 1, $"In the other body the player came from {place} to {own.TF.Position}.");

        var other = own.GetActorObject()!;
        own.EnableCommander(isThere);
        own.UpdateGuardian(eGuardianNetPlayerChangeType.EndActive, new GuardianInfo(), new GuardianLastActiveInfo());
        Frames(5);
        // The borrowed body is destroyed: the variable still holds its reference, but the engine's
        // comparison calls it null.
        Assert.Equal((false, true, true), (own.GetTransformState(), body.Owner.Active, other == null));
        Assert.Same(body, own.GetActorObject());
        // The own body is active again in both cases, yet it stays unseen while the player himself
        // is disabled.
        Assert.Equal(isThere, body.IsVisible);
        Assert.DoesNotContain(Logged, entry => entry.Kind == LogKind.Exception);
    }

    [Fact]
    public void Who_is_carried_on_in_the_other_body_is_gone_until_he_arrives()
    {
        var own = new Meadow(eWorldType.HuntingField).EnterOwn();
        Frames(10);
        var now = NetworkDevice.Now;
        own.GuardianUseActiveSkill(Lender, now.AddSeconds(60), now.AddSeconds(12), useAttack: false);
        Frames(20);
        Global.StartRoutine(ArrivalScene.Play(own));
        Frames(20);
        // The arrival hides the body without ending the change, so the state stays true while
        // nothing is to be seen.
        Assert.Equal((true, false), (own.GetTransformState(), own.GetActorObject()!.IsVisible));
        Frames(60);
        Assert.Equal((true, true), (own.GetTransformState(), own.GetActorObject()!.IsVisible));
    }

    [Theory]
    [InlineData(2.5, true)]
    [InlineData(1.5, false)]
    public void Who_arrives_during_the_skill_comes_in_that_body_if_it_still_pays(double secondsLeft, bool isTransformed)
    {
        var meadow = new Meadow(eWorldType.HuntingField);
        meadow.EnterOwn();
        var peer = meadow.PlayerOf(eCharacterClassType.Nimsa);
        // PlayerOf leaves the guardian data empty. It must be filled before the peer enters,
        // because the change is checked right after entering, without a frame between.
        peer.GuardianInfo = new GuardianInfo { GuardianID = Lender, Level = 1, PassiveLevel = [1, 1] };
        peer.GuardianLastActiveInfo = new GuardianLastActiveInfo { GuardianID = Lender, EndTime = NetworkDevice.Now.AddSeconds(secondsLeft) };
        Assert.Equal(isTransformed, meadow.Enter<Player>(peer).GetTransformState());
        Assert.DoesNotContain(Logged, entry => entry.Kind == LogKind.Exception);
    }

    /// <summary>Also where no guardian walks beside anybody.</summary>
    [Theory]
    [InlineData(eWorldType.Town)]
    [InlineData(eWorldType.GuardianRun)]
    public void Who_arrived_in_that_body_has_his_own_again_when_the_skill_ends(eWorldType world)
    {
        var meadow = new Meadow(world);
        var own = meadow.EnterOwn();
        Frames(10);
        var now = NetworkDevice.Now;
        own.GuardianUseActiveSkill(Lender, now.AddSeconds(60), now.AddSeconds(12), useAttack: false);
        Assert.True(own.GetTransformState());
        // Here the end takes the way of a network message, through the game manager and the
        // player's scene number. No frame runs before the check, so the state must change within
        // the call.
        meadow.Level.GetGameMgr<BaseGameManager>()!.OnNetPlayerGuardianChange(own.NetworkSceneId, eGuardianNetPlayerChangeType.EndActive, new GuardianInfo(), new GuardianLastActiveInfo());
        Assert.False(own.GetTransformState());
    }

    [Theory]
    [InlineData(eKnockBackMotionType.AirBorne, 26, 0)]
    [InlineData(eKnockBackMotionType.KnockDown, 0, 1)]
    public void Who_was_thrown_stands_in_the_other_body(eKnockBackMotionType motion, float rise, float secondsDown)
    {
        var own = new Meadow(eWorldType.HuntingField).EnterOwn();
        own.Battle.HealthPoint = 100;
        Frames(10);
        own.Battle.KnockBack(null, new KnockBackData { knockBackMotionType = motion, YAcc = rise, downIdleRemainTime = secondsDown });
        // A third of a second at sixty frames each. The player who lies down for a whole second is
        // still on the ground when the skill starts.
        Frames(20);
        var now = NetworkDevice.Now;
        own.GuardianUseActiveSkill(Lender, now.AddSeconds(60), now.AddSeconds(12), useAttack: false);
        // Three seconds are enough for the throw to end. A knock-back left over from the old body
        // would show as a state that never clears or as a player who cannot move.
        Frames(180);
        Assert.Equal((true, false, true), (own.GetTransformState(), own.Battle.IsKnockBackState, own.Battle.IsEnableMove()));
    }
}
