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
}
