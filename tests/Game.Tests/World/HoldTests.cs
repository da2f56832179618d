/*
 * Checks how states laid on a player reach its actions and its movement. The constructor wires the
 * player by hand, since no running world does it here. Two tests enter and exit crowd control
 * through the player's Stat and then ask an action component whether it is still on; the third
 * does the same with a motion state and asks Movement for the lock.
 */
namespace Game.Tests.World;

/// <summary>What buffs and movements make of a character's states.</summary>
public class HoldTests : GameHost
{
    private readonly Player _player;

    public HoldTests()
    {
        _player = new SceneObject().AddComponent<Player>();
        _player.stateMgr.InitManager(_player);
        _player.Stat.Init(_player);
        _player.Battle.SetOwner(_player);
        _player.Stat.UpdateBaseStat(eStatType.Max_Hp, 100);
        // The player starts with health, so setting it to 0 in the stun test is a real change.
        _player.Battle.HealthPoint = 100;
    }

    [Fact]
    public void Only_the_living_are_stunned_but_every_stun_ends()
    {
        var stun = _player.AddQXComponent<QXCharActionCCStun>();
        var holds = _player.Stat.crowdControlStateRef;
        stun.Process();
        _player.Battle.HealthPoint = 0;
        // Holds are counted: two entries need two exits. After the first exit the action and the
        // state still stand, after the second the action is off.
        holds.EnterCrowdControlState(eActiveBuffType.Stun, null);
        holds.EnterCrowdControlState(eActiveBuffType.Stun, null);
        holds.ExitCrowdControlState(eActiveBuffType.Stun, null);
        Assert.True(stun.IsOnState() && holds.IsState(eActiveBuffType.Stun));
        holds.ExitCrowdControlState(eActiveBuffType.Stun, null);
        Assert.False(stun.IsOnState());

        // Health is still 0 here, and entering the state does not make Battle invincible.
        holds.EnterCrowdControlState(eActiveBuffType.Invincible, null);
        Assert.False(_player.Battle.IsInvincible);
    }

    [Fact]
    public void Who_cannot_be_attacked_provokes_nobody()
    {
        var (caster, holds) = (new SceneObject().AddComponent<Monster>(), _player.Stat.crowdControlStateRef);
        var dodge = _player.AddQXComponent<QXCharActionDodge>();
        _player.AddQXComponent<QXCharActionCCTaunt>();
        _player.stateMgr.SetAction(dodge);
        dodge.Process();

        caster.Battle.IsTargetPossible = false;
        // Neither a caster that cannot be targeted nor a missing one breaks the dodge; the same
        // caster does once it can be targeted.
        Provoke(caster);
        Provoke(null);
        Assert.True(dodge.IsOnState());
        caster.Battle.IsTargetPossible = true;
        Provoke(caster);
        Assert.False(dodge.IsOnState());

        // Entering and leaving at once keeps the calls independent: no taunt is still held when
        // the next one begins.
        void Provoke(Commander? by)
        {
            holds.EnterCrowdControlState(eActiveBuffType.Taunt, by);
            holds.ExitCrowdControlState(eActiveBuffType.Taunt, by);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_movement_locks_only_whom_this_client_drives(bool isDriven)
    {
        _player.Stat.HasAuthority = isDriven;
        _player.Stat.ResetMotionStates();
        _player.Stat.stateRefCount.EnterState(CMState.Appear, "");
        // The lock follows the authority set above, while leaving the state must end with no lock
        // in both cases.
        Assert.Equal(isDriven, _player.Movement.LockMovement);
        _player.Stat.stateRefCount.ExitState(CMState.Appear);
        Assert.False(_player.Movement.LockMovement);
    }
}
