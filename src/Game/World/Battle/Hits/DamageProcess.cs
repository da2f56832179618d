namespace Game;

/// <summary>The character reels from a hit.</summary>
public partial class DamageProcess : QXComponent
{
    /// <summary>That of skills' motions.</summary>
    private const int SkillLayer = 2;

    public override int StateID => DamageState;

    private bool IsOwnPlayer => Owner && Owner.IsMyPlayerCommander();

    /// <summary>Who stands firmer than the blow is strong does not flinch. The server has decided the hit, so this client need not drive the character.</summary>
    public void LocalDamage(Commander attacker, int attackLayer)
    {
        if (Battle is not { IsDeathState: false } battle || LayerOf(battle) >= attackLayer || !battle.IsActionEnableState()) return;
        SetAnimatorInteger(CharacterAnimatorHash.DamageTriggerIndex, CharacterAnimatorHash.NormalDamageIndex, sendToNetworkImmediately: false, isPassAuth: true);
        SetAnimatorTrigger(CharacterAnimatorHash.Trigger_Damage, isPassAuth: true);
    }

    /// <summary>Whoever has asked for a skill stands as firmly as in its motion, which begins with the answer.</summary>
    private static int LayerOf(CharacterBattle battle) => battle.skillLock ? Math.Max(battle.MotionLayer, SkillLayer) : battle.MotionLayer;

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
