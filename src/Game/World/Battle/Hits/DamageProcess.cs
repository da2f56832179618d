namespace Game;

/// <summary>The character reels from a hit.</summary>
public partial class DamageProcess : QXComponent
{
    public override int StateID => DamageState;

    private bool IsOwnPlayer => Owner && Owner.IsMyPlayerCommander();

    /// <summary>Who stands firmer than the blow is strong does not flinch. The server has decided the hit, so this client need not drive the character.</summary>
    public void LocalDamage(Commander attacker, int attackLayer)
    {
        if (Battle is not { IsDeathState: false } battle || battle.MotionLayer >= attackLayer || !battle.IsActionEnableState()) return;
        SetAnimatorInteger(CharacterAnimatorHash.DamageTriggerIndex, CharacterAnimatorHash.NormalDamageIndex, sendToNetworkImmediately: false, isPassAuth: true);
        SetAnimatorTrigger(CharacterAnimatorHash.Trigger_Damage, isPassAuth: true);
    }

    public void BeginProcess() => Process();

    public void EndProcess() => ExitProcess();

    public override void OnEnterProcess()
    {
        if (IsOwnPlayer) Movement!.LockMovement = true;
    }

    public override void OnExitProcess()
    {
        SetAnimatorInteger(CharacterAnimatorHash.DamageTriggerIndex, -1, sendToNetworkImmediately: false, isPassAuth: true);
        ResetAnimatorTrigger(CharacterAnimatorHash.Trigger_Damage);
        if (IsOwnPlayer) Battle!.RefreshMovementLock();
    }
}
