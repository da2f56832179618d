using System.Numerics;
using Game.Tests.World.Commanders;
using MultiGame;

namespace Game.Tests.World.Battle;

/// <summary>How characters are thrown, and how they leap out of the way.</summary>
public sealed class ThrownTests : CharacterHost
{
    private readonly Player _player;

    public ThrownTests()
    {
        _player = new Meadow(eWorldType.HuntingField).EnterOwn();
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
        (push.knockBackVelocity, push.knockBackPowerTimeRemain, push.knockBackDamping) = (new Vector3(speed, 0, 0), seconds, damping);
        Battle.KnockBack(null, push);
        Assert.False(Battle.IsEnableMove());
        Frames(120);
        Assert.Equal(speed * seconds + speed * speed / (2 * damping), _player.TF.Position.X, speed / 10);
        Assert.True(Battle.IsEnableMove() && !Battle.IsKnockBackState);
    }

    [Fact]
    public void Who_flies_comes_down_and_gets_up()
    {
        Battle.KnockBack(null, Push(eKnockBackMotionType.AirBorne) with { YAcc = 26 });
        Battle.KnockBack(null, Push(eKnockBackMotionType.KnockBack) with { knockBackVelocity = new Vector3(9, 0, 0) });
        var highest = 0f;
        for (var i = 0; i < 70; i++)
        {
            Frames(1);
            highest = MathF.Max(highest, Height);
        }
        Assert.Equal(26f * 26 / (2 * QXCharActionKnockback.downGravity), highest, 0.5f);
        Assert.Equal((0f, true), (Height, Battle.IsKnockBackState));
        Frames(240);
        Assert.False(Battle.IsKnockBackState);
        Assert.Equal(0, _player.TF.Position.X, 0.01f);
    }

    [Fact]
    public void The_frozen_are_neither_thrown_nor_dodge()
    {
        var freeze = _player.FindQXComponent<QXCharActionCCFreeze>()!;
        _player.Stat.crowdControlStateRef.EnterCrowdControlState(eActiveBuffType.Freezing, null);
        Battle.KnockBack(null, Push(eKnockBackMotionType.KnockBack));
        _player.Movement.ResponseDodge(true);
        Assert.True(freeze.IsOnState() && !_player.IsOnState(QXComponent.KnockbackState | QXComponent.DodgeState));

        _player.Stat.crowdControlStateRef.ExitCrowdControlState(eActiveBuffType.Freezing, null);
        _player.Movement.ResponseDodge(true);
        Assert.True(_player.IsOnState(QXComponent.DodgeState) && _player.Movement.LockMovement);
        Frames(90);
        Assert.False(_player.IsOnState(QXComponent.DodgeState) || _player.Movement.LockMovement);
        Assert.True(_player.TF.Position.Length() > 1, "The dodge goes nowhere.");
    }

    private float Height => _player.Anim!.Transform.LocalPosition.Y;

    private static KnockBackData Push(eKnockBackMotionType type) => new() { knockBackMotionType = type, knockBackDamping = 10 };
}
