using System.Numerics;

namespace Game;

public partial class CharacterBattle
{
    public void StopAllActions(Skill? _skill, bool gotoIdle, bool skillCancel) => Unbuilt.Tell();

    public void PlayAttack() => Unbuilt.Tell();

    public void StopAttack(bool forceExit) => Unbuilt.Tell();

    public bool IsEnableAttack(Attack? attack) => Unbuilt.Answer(false);

    public void StopAttackDirecting() => Unbuilt.Tell();

    public virtual void UpdateAttackDirection() => Unbuilt.Tell();

    public virtual void FindAttackTargets(string triggerName) => Unbuilt.Tell();

    public virtual void ActivateAttack(string triggerName) => Unbuilt.Tell();

    public virtual void ActivateExplosion(string triggerName) => Unbuilt.Tell();

    public void ResetHasFindAttackTargets() => Unbuilt.Tell();

    public void InitializeBareHandAttackColliders() => Unbuilt.Tell();

    public void InitializeAttackInfos() => Unbuilt.Tell();

    public void FinalizeAttackInfos() => Unbuilt.Tell();

    public void ResetAnchors() => Unbuilt.Tell();

    public int MeleeAttackCount => Unbuilt.Answer(0);

    /// <summary>Minds whether the character is transformed.</summary>
    public Attack? FindAttack(string triggerName) => Unbuilt.Answer<Attack?>(null);

    public AttackCollider? FindBareHandAttackCollider(string keyName) => Unbuilt.Answer<AttackCollider?>(null);

    /// <param name="attackDirectingAngleSpeed">0 for the usual speed.</param>
    public void StartAttackDirecting(Vector3 direction, float attackDirectingAngleSpeed) => Unbuilt.Tell();

    /// <summary>The stroke's pose begins; only the animator calls this.</summary>
    public void AttackStateEnter(AttackState state) => Unbuilt.Tell();

    /// <summary>The stroke's pose is over; only the animator calls this.</summary>
    public void AttackStateExit(AttackState state, bool forceExit) => Unbuilt.Tell();

    /// <summary>Holds the feet while a stroke or skill plays or a charge runs. To be called whenever one of these ends.</summary>
    public void RefreshMovementLock() => Unbuilt.Tell();
}
