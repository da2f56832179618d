/*
 * Throws, freezes and dodges a single player and checks both the way he goes and that he is free
 * to move afterwards. The constructor enters him into a meadow and adds the action components that
 * the tests rely on. Push gives a blow with few values set, which a test completes before handing
 * it to Battle.KnockBack. Travel is read from the player's position, but the height of a flight
 * from Height, which belongs to the animated body.
 */
using System.Numerics;
using Game.Tests.World.Commanders;
using MultiGame;

namespace Game.Tests.World.Battle;

/// <summary>How characters are thrown, and how they leap out of the way.</summary>
public sealed class ThrownTests : CharacterHost
{
    private readonly Meadow _meadow;
    private readonly Player _player;

    public ThrownTests()
    {
        _meadow = new Meadow(eWorldType.HuntingField);
        _player = _meadow.EnterOwn();
        _player.AddQXComponent<QXCharActionKnockback>();
        _player.AddQXComponent<QXCharActionDodge>();
        _player.AddQXComponent<QXCharActionCCFreeze>();
        _player.Battle.HealthPoint = 50;
        Frames(30);
    }

    private CharacterBattle Battle => _player.Battle;

    [Theory]
    [InlineData(9, 0.35f, 12)]
    [InlineData(3, 0.2f, 16)]
    public void A_push_carries_as_far_as_its_speed_lasts(float speed, float seconds, float damping)
    {
        var push = Push(eKnockBackMotionType.KnockBack);
        (push.knockBackVelocity, push.knockBackPowerTimeRemain, push.knockBackDamping, push.YAcc) = (new Vector3(speed, 0, 0), seconds, damping, 20);
        Battle.KnockBack(null, push);
        Assert.False(Battle.IsEnableMove());
        Frames(120);
        // Full speed for the given time, then an even slowing down: 9 * 0.35 + 81 / 24 is about
        // 6.5, and 3 * 0.2 + 9 / 32 is about 0.9. A tenth of the speed is allowed as error, since
        // frames cut the way into steps.
        Assert.Equal(speed * seconds + speed * speed / (2 * damping), _player.TF.Position.X, speed / 10);
        Assert.True(Battle.IsEnableMove() && !Battle.IsKnockBackState);
        Assert.Equal(0, Height);
    }

    [Fact]
    public void Monsters_stand_in_the_way_but_push_nobody_along()
    {
        var crab = _meadow.Enter<Monster>(_meadow.MonsterOf(2004, new Vector3(0, 0, 5)));
        _player.Movement.UpdateMoveLayer(true);
        // Until its collider is enabled the crab could not stop anybody, so the walk waits for it.
        FramesUntil(() => crab.Collider is { Enabled: true });
        for (var i = 0; i < 180; i++)
        {
            _player.Movement.Move(Vector3.UnitZ);
            Frames(1);
        }
        _player.Movement.StopMoving();
        Frames(30);
        var stands = _player.TF.Position.Z;
        Assert.InRange(stands, 2, 4.9f);

        // Moves the crab in steps of 0.2 from its place through the player and out behind him. He
        // may shift by 0.3 at most.
        for (var z = 5f; z > -3; z -= 0.2f)
        {
            crab.SetPosition(new Vector3(0, 0, z));
            Frames(1);
        }
        Assert.Equal(stands, _player.TF.Position.Z, 0.3f);
    }

    [Fact]
    public void Who_flies_comes_down_and_gets_up()
    {
        Battle.KnockBack(null, Push(eKnockBackMotionType.AirBorne) with { YAcc = 26 });
        // A second push, with speed along X, reaches him in the air. It must not carry him: X is
        // still expected to be 0 at the end.
        Battle.KnockBack(null, Push(eKnockBackMotionType.KnockBack) with { knockBackVelocity = new Vector3(9, 0, 0) });
        var highest = 0f;
        for (var i = 0; i < 70; i++)
        {
            Frames(1);
            highest = MathF.Max(highest, Height);
        }
        // The top of a throw is the square of the starting speed over twice the gravity, here 338
        // / downGravity.
        Assert.Equal(26f * 26 / (2 * QXCharActionKnockback.downGravity), highest, 0.5f);
        // After 70 frames he is back on the ground but not yet free; the state ends only within
        // the next 240 frames.
        Assert.Equal((0f, true), (Height, Battle.IsKnockBackState));
        Frames(240);
        Assert.False(Battle.IsKnockBackState);
        Assert.Equal(0, _player.TF.Position.X, 0.01f);
    }

    /// <summary>As on the way to a boss or to town: the body does something else, and never tells that it has got up.</summary>
    [Theory]
    [InlineData(eKnockBackMotionType.KnockDown)]
    [InlineData(eKnockBackMotionType.AirBorne)]
    public void Who_is_carried_off_while_he_lies_there_is_free_where_he_arrives(eKnockBackMotionType motion)
    {
        Battle.KnockBack(null, Push(motion) with { YAcc = 14 });
        Frames(20);
        _player.SetActingAnim(CharacterAnimatorHash.Appear, 0, false);
        Frames(180);
        // The three values belong together: he may move, the state is over and the movement lock
        // is gone. A lock left behind would hold him for good.
        Assert.Equal((true, false, false), (Battle.IsEnableMove(), Battle.IsKnockBackState, _player.Movement.LockMovement));
    }

    [Fact]
    public void The_frozen_are_neither_thrown_nor_dodge()
    {
        var freeze = _player.FindQXComponent<QXCharActionCCFreeze>()!;
        _player.Stat.crowdControlStateRef.EnterCrowdControlState(eActiveBuffType.Freezing, null);
        Battle.KnockBack(null, Push(eKnockBackMotionType.KnockBack));
        _player.Movement.ResponseDodge(true);
        Assert.True(freeze.IsOnState() && !_player.IsOnState(QXComponent.KnockbackState | QXComponent.DodgeState));

        // The same request works once the freeze has ended, which shows that it was the freeze
        // that stopped the first one.
        _player.Stat.crowdControlStateRef.ExitCrowdControlState(eActiveBuffType.Freezing, null);
        _player.Movement.ResponseDodge(true);
        Assert.True(_player.IsOnState(QXComponent.DodgeState) && _player.Movement.LockMovement);
        Frames(90);
        Assert.False(_player.IsOnState(QXComponent.DodgeState) || _player.Movement.LockMovement);
        Assert.True(_player.TF.Position.Length() > 1, "The dodge goes nowhere.");
    }

    [Fact]
    public void Whose_body_knows_no_leap_is_not_held_by_a_dodge()
    {
        // The controller is swapped before the parameters are initialised, so that they match the
        // new one. A dodge asked for after that must leave neither its state nor its lock behind.
        _player.Anim!.SetAnimatorController("Models/Players/VarnothTown");
        _player.Anim.InitializeAnimatorParams(_player.Anim.BaseAnimator);
        _player.Movement.ResponseDodge(true);
        Frames(60);
        Assert.False(_player.IsOnState(QXComponent.DodgeState) || _player.Movement.LockMovement);
    }

    /// <summary>
    /// The local height of the body above the character's own position; a throw lifts the body.
    /// </summary>
    private float Height => _player.Anim!.Transform.LocalPosition.Y;

    /// <summary>
    /// The velocity stays zero unless a test sets it, so by itself such a push has no direction.
    /// </summary>
    private static KnockBackData Push(eKnockBackMotionType type) => new() { knockBackMotionType = type, knockBackDamping = 10 };
}
