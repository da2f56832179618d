using System.Numerics;

namespace Game;

/// <summary>Dodges, once the server allows it. The motion tells when it is over.</summary>
public partial class QXCharActionDodge : QXComponent
{
    /// <summary>The server was asked and has not answered.</summary>
    private bool waitResponse;

    private AwaitedMotion _motion;

    public override int StateID => DodgeState;

    public override int PriorityID => 5;

    private bool IsDriven => Owner is { Stat.HasAuthority: true };

    private static BattleNetworkManager? Network => Level.Instance.Live()?.GetNetworkMgr<BattleNetworkManager>().Live();

    public void RequestDodge()
    {
        if (!IsDriven || waitResponse || IsOnState(TauntState | DodgeState) || Network is not { MultiGameProxy: not null } network) return;
        waitResponse = true;
        network.SendCharacterEvade(Owner!);
    }

    /// <summary>What the server said to the request.</summary>
    public void ResponseDodge(bool isSuccess)
    {
        waitResponse = false;
        if (isSuccess && ComponentManager.SetAction(this)) Dodge();
    }

    /// <summary>Who cannot move by now stays: no motion would ever end the dodge.</summary>
    public void Dodge()
    {
        if (Owner.Live() is not { } owner || !owner.IsMyPlayerCommander() || Battle is not { IsKnockBackState: false } battle || !battle.IsEnableInputMove()) return;
        Jump(owner, battle);
        Process();
    }

    public override void Update(float deltaTime)
    {
        if (_motion.IsMissing(Battle!.IsDodgeState, deltaTime)) ExitProcess();
    }

    public override void OnEnterProcess()
    {
        _motion.Begin();
        if (IsDriven && Owner!.IsMyPlayerCommander()) Movement!.LockMovement = true;
    }

    public override void OnExitProcess()
    {
        if (!IsDriven) return;
        ResetAnimatorTrigger(CharacterAnimatorHash.Dodge);
        SetAnimatorBool(CharacterAnimatorHash.DodgeBack, false, sendToNetworkImmediately: false, isPassAuth: false);
        if (Owner!.IsMyPlayerCommander()) Battle!.RefreshMovementLock();
    }

    /// <summary>Leaves whatever the character does, to where the player steers; without steering it jumps back from what the camera looks at.</summary>
    private void Jump(Commander owner, CharacterBattle battle)
    {
        battle.Interrupt();
        owner.ExitProcess<NewAttackProcess>();
        owner.ExitProcess<SkillProcess>();
        owner.ExitProcess<ChargingSkillProcess>();
        var controller = owner.PlayerController.Live();
        controller?.OnReleaseAllSkillButtons(true);

        var steering = controller?.Steering ?? Vector3.Zero;
        var direction = (steering == Vector3.Zero ? BasePlayerController.Onwards(Vector2.UnitY) : steering).Unit();
        if (direction != Vector3.Zero) owner.SetRotation(Rotation.Look(direction));
        SetAnimatorBool(CharacterAnimatorHash.DodgeBack, controller?.IsPressingMovingButtons != true, sendToNetworkImmediately: false, isPassAuth: false);
        SetAnimatorTrigger(CharacterAnimatorHash.Dodge, isPassAuth: false);
    }
}
