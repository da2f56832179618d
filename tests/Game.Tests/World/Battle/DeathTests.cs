/*
 * Hands the battle game manager the calls that tell of wounds, deaths and rises, and checks the
 * health, statistics, waiting sign and movement that follow. The constructor builds the field and
 * lets the own player enter with 100 health. Hit, Fall and Rise wrap the manager's calls and name
 * the own player as the one who wounds and kills. Several effects take time, so the tests let
 * frames pass between a call and what they expect of it.
 */
using System.Numerics;
using Game.Tests.World.Commanders;
using MultiGame;

namespace Game.Tests.World.Battle;

/// <summary>Wounds, deaths and rises as a channel tells them, in a hunting field.</summary>
public sealed class DeathTests : CharacterHost
{
    private const int TideCrab = 2001, Stroke = 1;
    private const float RunningSpeed = 5;

    private readonly Meadow _meadow;
    private readonly Player _own;

    public DeathTests()
    {
        _meadow = new Meadow(eWorldType.HuntingField);
        Global.GameManager.IngameSetting.IngameID = 1101;
        _own = _meadow.EnterOwn();
        _own.Battle.HealthPoint = 100;
    }

    private BattleGameManager Game => _meadow.Level.GetGameMgr<BattleGameManager>()!;

    [Fact]
    public void A_wound_takes_health_and_counts_for_who_gave_it()
    {
        var crab = _meadow.Enter<Monster>(_meadow.MonsterOf(TideCrab, new Vector3(2, 0, 0)));
        // The health left is told along with the damage and not worked out from it, so both
        // numbers have to be given.
        Hit(crab, 30, 70);
        Assert.Equal(70, crab.Battle.HealthPoint.Value);
        Hit(crab, 80, 0);
        Fall(crab);
        // A blow that was under way finds a corpse.
        Hit(crab, 10, 40);
        Assert.Equal((0, true), (crab.Battle.HealthPoint.Value, crab.Battle.IsDeathState));
        // The sum counts 30 + 80 = 110, but the crab had just 70 left at the second blow, so the
        // valid sum is 30 + 70 = 100. The blow on the corpse must add nothing, nor bring its
        // health back to 40.
        Assert.Equal((110, 100, 1), (_own.PlayerStatistic.GivenDamageSum, _own.PlayerStatistic.ValidGivenDamageSum, _own.PlayerStatistic.KoCount));
        Assert.Equal((110, 100, 1), (crab.PlayerStatistic.TakenDamageSum, crab.PlayerStatistic.ValidTakenDamageSum, crab.PlayerStatistic.KoedCount));
    }

    [Fact]
    public void Who_has_fallen_gets_the_offer_later_and_stands_up_where_the_server_says()
    {
        var states = new List<eReviveState>();
        Global.EventTriggerManager.AddListener(args => states.Add((eReviveState)args[0]), QXEventTriggerType.ChangeReviveState);
        Fall(_own);
        // The same death told twice must change nothing more.
        Fall(_own);
        Assert.True(_own.Battle.IsDeathState);
        Assert.Equal(0, _own.Battle.HealthPoint.Value);
        Frames(60);
        // The waiting sign is still up after 60 frames and must be gone after 180 more, without
        // any further message.
        Assert.True(Global.UIManager.IsNetworkCommunicationProgress());
        Frames(180);
        Assert.False(Global.UIManager.IsNetworkCommunicationProgress());

        // Rises with 60 health at the given place. The angle is in radians, so half of pi must
        // show as 90 degrees.
        Game.OnNetPlayerRevive(_own.NetworkSceneId, CharacterState.Idle, 60, true, new Vector3(5, 0, 5), MathF.PI / 2);
        Assert.Equal((false, 60, (short)1), (_own.Battle.IsDeathState, _own.Battle.HealthPoint.Value, _own.Battle.reviveCount));
        Assert.Equal(5, _own.Transform.Position.X, 0.1f);
        Assert.Equal(90, _own.Transform.EulerAngles.Y, 1f);
    }

    /// <summary>The form ends with its owner, a moment after the channel has told of the fall.</summary>
    [Fact]
    public void Who_falls_in_a_great_form_lies_there_in_his_own_body()
    {
        const int Lender = 305;
        var now = NetworkDevice.Now;
        // Both times lie far beyond the frames that run here, so the form cannot end by running
        // out.
        _own.GuardianUseActiveSkill(Lender, now.AddSeconds(60), now.AddSeconds(12), useAttack: false);
        Frames(20);
        Fall(_own);
        // Comes
        _own.UpdateGuardian(eGuardianNetPlayerChangeType.Death, new GuardianInfo(), new GuardianLastActiveInfo());
        Frames(60);
        Assert.False(_own.GetTransformState());
        // The death pose must be that of the character's own animator, so the fall has to carry
        // over from the form to the body.
        Assert.Equal(CharacterAnimatorHash.StandDeath, _own.Anim!.BaseAnimator!.CurrentState().NameHash);
    }

    /// <summary>Nothing is told of the dead, also not that they stopped.</summary>
    [Fact]
    public void Who_fell_while_he_ran_and_rises_on_the_spot_tells_that_he_stands_there()
    {
        // Holds the last sample that was due to be sent and keeps its value while none is. After
        // the fall it therefore still shows the run.
        var told = default(TransformInfo);
        Go(30, RunningSpeed);
        Fall(_own);
        Assert.Equal(RunningSpeed, told.moveSpeed.Length(), 0.1f);
        // The feet stop while he is dead, and no sample is taken of that. The stop has to be told
        // after the rise, or others would see him run on.
        Go(30, 0);
        Rise(_own);
        Go(5, 0);
        Assert.Equal(Vector3.Zero, told.moveSpeed);
        Assert.Equal(_own.Transform.Position.X, told.position.X, 0.01f);

        void Go(int frames, float speed)
        {
            for (var i = 0; i < frames; i++)
            {
                _own.Transform.Position += Vector3.UnitX * speed * Clock.Delta;
                Frames(1);
                // The sample is not even asked for while he is dead, as the check for death comes
                // first.
                if (!_own.Battle.IsDeathState && _own.NetworkSceneObject!.NetworkSceneTransform.ForSendServer(out var sample)) told = sample;
            }
        }
    }

    [Fact]
    public void A_companion_who_fell_while_he_ran_does_not_run_on_when_he_rises()
    {
        var friend = _meadow.Enter<Player>(_meadow.PlayerOf(eCharacterClassType.Kesso, Vector3.UnitZ));
        // One message with a speed of 5 along X is enough to keep the companion running in the
        // frames that follow.
        NetworkSceneTransform.HandleTransform(friend.NetworkSceneId, new TransformInfo(friend.NetworkSceneId, Vector3.UnitZ, Vector3.UnitX * RunningSpeed, 0));
        Frames(30);
        Fall(friend);
        Frames(30);
        var place = friend.Transform.Position;
        // Makes sure that he did run, or the comparison after the rise would prove nothing.
        Assert.True(place.X > 1);
        Rise(friend);
        Frames(30);
        // The speed told before the fall must not move him any more.
        Assert.Equal(place.X, friend.Transform.Position.X, 0.1f);
    }

    /// <summary>Nobody who lives is asked to pay for it, and nobody's input stays away.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_input_comes_back_when_the_dead_do_not_stay(bool isRevived)
    {
        Fall(_own);
        // Ten frames are well short of the wait, which still shows after 60 in the test above, so
        // the sign must go because of the rise or the destruction.
        Frames(10);
        if (isRevived) Rise(_own);
        else Global.ObjectManager.AllDestroy();
        Frames(3);
        Assert.False(Global.UIManager.IsNetworkCommunicationProgress());
    }

    /// <summary>
    /// The first rise costs 5 and the second 10. After nine rises the price stands at 20, the last
    /// step.
    /// </summary>
    [Theory]
    [InlineData(0, 5)]
    [InlineData(1, 10)]
    [InlineData(9, 20)]
    public void Every_rise_costs_more_up_to_the_last_price(short rises, short price)
    {
        _own.Battle.reviveCount = rises;
        Assert.Equal(price, _own.Battle.GetReviveCost());
    }

    [Fact]
    public void Slow_motion_ends_by_itself()
    {
        Game.SlowTime(0.5f, 0.1f);
        Assert.Equal(0.5f, Clock.TimeScale);
        // Nobody sets the time scale back here; it must return to 1 within ten frames.
        Frames(10);
        Assert.Equal(1, Clock.TimeScale);
    }

    /// <summary>
    /// The damage and the health left are passed on as they are, so a test can also tell of a blow
    /// that does not fit the victim's present health.
    /// </summary>
    private void Hit(Commander victim, int damage, int left) => Game.OnNetPlayerDamage(
        victim.NetworkSceneId, _own.NetworkSceneId, eAttackDamageType.AttackInfo, damage, false, 0, Stroke, 0, left, 0, new KnockBackData());

    private void Fall(Commander victim) => Game.OnNetCharacterDeath(victim.NetworkSceneId, _own.NetworkSceneId);

    /// <summary>On the spot.</summary>
    private void Rise(Player fallen) => Game.OnNetPlayerRevive(fallen.NetworkSceneId, CharacterState.Idle, 60, false, default, 0);
}
