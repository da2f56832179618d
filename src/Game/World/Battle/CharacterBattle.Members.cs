/*
 * Answers calls about the character's revival, blows, attacks, skills, targets and buffs without
 * looking at its state. Methods that return nothing pass straight to Unbuilt.Tell and leave their
 * arguments unread. Questions answer with a fixed no, null or 0, which callers take as "not
 * allowed" or "not found". The one value kept here is the revive state, which Initialize sets
 * back.
 */
using System.Numerics;
using MultiGame;

namespace Game;

public partial class CharacterBattle
{
    /// <summary>
    /// Initialize sets this to eNone together with reviveCount and nTakeDamage, so the three start
    /// each life of the module in step. The setter checks no order of states.
    /// </summary>
    public eReviveState CurrentReviveState { get; set; }

    /// <summary>False for a moment after another player has hurt the character.</summary>
    public bool IsChangeZoneEnable
    {
        get
        {
            // Tells on each read, before the answer, so even a mere look at the property has an
            // effect; the answer is true whatever has hurt the character.
            Unbuilt.Tell();
            return true;
        }
    }

    public void Revive() => Unbuilt.Tell();

    public void SendRevive(bool isCash) => Unbuilt.Tell();

    public short GetReviveCost() => 0;

    public bool CheckisRevivePossibility() => false;

    /// <summary>
    /// Callers may pass null: FinalizeForGameOver and Interrupt hand over verifyingSkill, which is
    /// null while no skill is being checked.
    /// </summary>
    public void StopAllActions(Skill? _skill, bool gotoIdle, bool skillCancel) => Unbuilt.Tell();

    public void LocalDamage(Commander? attacker, int attackLayer) => Unbuilt.Tell();

    public void LocalHeal(Commander? healer, float heal, eHealType healType) => Unbuilt.Tell();

    public void KnockBack(Commander? attacker, KnockBackData data) => Unbuilt.Tell();

    public void HitEffect(int AttackID, Vector3 hitPosition, int networkSceneId, int attackerNetworkSceneId) => Unbuilt.Tell();

    public void SpecialHitEffect(Player attacker, int effectID) => Unbuilt.Tell();

    public void ActivateDamageEffect() => Unbuilt.Tell();

    // Attacks

    public void PlayAttack() => Unbuilt.Tell();

    public void StopAttack(bool forceExit) => Unbuilt.Tell();

    public bool IsEnableAttack(Attack? attack) => false;

    public void StopAttackDirecting() => Unbuilt.Tell();

    public virtual void UpdateAttackDirection() => Unbuilt.Tell();

    public virtual void FindAttackTargets(string triggerName) => Unbuilt.Tell();

    public virtual void ActivateAttack(string triggerName) => Unbuilt.Tell();

    public virtual void ActivateExplosion(string triggerName) => Unbuilt.Tell();

    public void ResetHasFindAttackTargets() => Unbuilt.Tell();

    public void InitializeBareHandAttackColliders() => Unbuilt.Tell();

    public void InitializeAttackInfos() => Unbuilt.Tell();

    /// <summary>
    /// FinalizeForIngame calls this while Global.DestroyRecycleObjectImmediately is true, and
    /// clears the flag afterwards.
    /// </summary>
    public void FinalizeAttackInfos() => Unbuilt.Tell();

    public void ResetAnchors() => Unbuilt.Tell();

    // Skills

    public virtual void ActivateSkill(string triggerName) => Unbuilt.Tell();

    /// <summary>
    /// The task is complete already, so an await goes on at once and reads false.
    /// </summary>
    public Task<bool> BeginSkill(Skill _skill) => Task.FromResult(false);

    public Task EndSkill(Skill _skill, bool _cancel) => Task.CompletedTask;

    public void UseSkill(Skill skill, Vector3 skillDirection, bool autoSkill, float coolTime) => Unbuilt.Tell();

    public bool IsEnableUseSkill(Skill? skill) => false;

    public bool IsEnableReserveSkill(Skill? skill) => false;

    public bool IsSkillActivating(Skill? skill) => false;

    public Skill? FindSkill(int skillID) => null;

    public Skill? FindSkill(int playerSkillFamily, int skillLinkCount) => null;

    /// <summary>
    /// Null for index 0 too, so the pattern in IsChannellingState does not match and that state
    /// reads false.
    /// </summary>
    public Skill? GetCurrentUsingSkill(int index) => null;

    /// <summary>
    /// CallOff calls this only for an owner whose Stat has no authority.
    /// </summary>
    public void ClearCurrentUsingSkills() => Unbuilt.Tell();

    public void CancelCharging(bool gotoIdle) => Unbuilt.Tell();

    public void ResetCoolTime() => Unbuilt.Tell();

    public void ResetAutoSkillIndex() => Unbuilt.Tell();

    public void SkillsetChange(eCharacterPostureType poseType) => Unbuilt.Tell();

    // Targets

    public Commander? FindNewTarget(float maxDistance, float maxAngle, bool useRenderCull, bool useObstacle) => null;

    public void FindTarget(float maxDistance, float maxAngle, bool useRenderCull, bool useObstacle) => Unbuilt.Tell();

    public void SwitchTarget(float maxDistance, bool useLineCast, bool orderByPlayer) => Unbuilt.Tell();

    // Buffs

    public void AddBuff(BuffInfo? buffInfo, bool isNew) => Unbuilt.Tell();

    public void RemoveBuff(BuffInfo? buffInfo) => Unbuilt.Tell();

    public void RemoveBuff(int index) => Unbuilt.Tell();

    public void SetLowPriorityBuffAction() => Unbuilt.Tell();

    public BuffInfo? GetBuffStatByItem(TBL.ItemBuff.ItemBuff tbl_item_buff) => null;
}
