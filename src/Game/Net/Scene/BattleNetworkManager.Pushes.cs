/*
 * Turns the channel's pushes about the fight into calls on the battle manager or on the characters
 * concerned. HearField hooks these handlers to their slots; OnLevelDesignOperate is reached
 * through the base class's hook. Many handlers only forward to Battle, and their push is dropped
 * while that is null. Those that touch a character themselves look it up by its network scene id
 * first, and nothing is stored for a character that appears later.
 */
using System.Numerics;
using LevelDesign;
using MultiGame;
using ZozivuVIR;

namespace Game;

// What the channel tells of the fight. Who is gone is passed over.
public partial class BattleNetworkManager
{
    /// <summary>Carries out what the level's design has planned for a place that somebody entered.</summary>
    protected override void OnLevelDesignOperate(LDOperateBase? operate, Current current__)
    {
        // The order counts: text lists and progress bars are taken before ReactsTo is asked, so a
        // derived world cannot claim them through it.
        switch (operate)
        {
            case LDOperateHudTextList lines:
                // Each line goes straight to the base handler and not through this switch again. A
                // null list counts as an empty one.
                foreach (var line in lines._text_data_list ?? []) base.OnLevelDesignOperate(line, current__);
                break;
            case LDOperateProgressBar bar:
                OwnPlayer.Current?.AddProgressBar(bar._duration);
                break;
            // The null test comes first because ReactsTo and CarryOut take an operation that
            // exists; a null one falls through to the base. As ReactsTo is false unless
            // overridden, the remaining operations go to the base as well.
            case not null when ReactsTo(operate):
                LevelOperations.CarryOut(operate);
                break;
            default:
                base.OnLevelDesignOperate(operate, current__);
                break;
        }
    }

    /// <summary>What this kind of world lets a level's script do beside texts.</summary>
    protected virtual bool ReactsTo(LDOperateBase operate) => false;

    private void OnCharacterNormalAttack(NetworkSceneId attackerNetworkSceneId, NetworkSceneId targetNetworkSceneId, int attackId, DateTime now, Current _)
    {
        // Only a character without authority here takes its target from the push; one with
        // authority keeps the target it has. A target that is not found is passed on as null.
        if (Find<Commander>(attackerNetworkSceneId) is { Stat.HasAuthority: false } attacker)
            attacker.SetTargetCharacter(Find<Commander>(targetNetworkSceneId), false, false);
    }

    private void OnCharacterDamage(CharacterDamageResponseInfo hit, Current _)
    {
        // Without the victim the whole hit is dropped, the damage totals included. A missing
        // attacker only ends the method later, after the battle manager has been told.
        if (Find<Commander>(hit.networkSceneId) is not { } victim) return;
        // The setting is tested first, so the text with its extra lookup is built only when it is
        // logged.
        if (Global.LogManager.Setting.showLogInfo)
            Global.LogManager.AddLog(
                LOG_TYPE.INGAME, $"{Find<Commander>(hit.attackerNetworkSceneId)?.Name} > {victim.Name}: {hit.damage} ({hit.attackId}), {hit.remainHealthPoint} left");
        Battle?.OnNetPlayerDamage(
            hit.networkSceneId, hit.attackerNetworkSceneId, hit.type, hit.damage, hit.isCritical, hit.attackMotionLayer, hit.attackId, hit.effectId,
            hit.remainHealthPoint, hit.remainShield, hit.knockback);
        // The totals need the attacker. A hit of 120 by a non-monster of kind Our adds 120 to its
        // own nTakeDamage, which here grows with what it deals, and 120 to _ourTotalHitDamage.
        // Without a battle manager only the first is counted.
        if (Find<Commander>(hit.attackerNetworkSceneId) is not { } attacker) return;
        if (!attacker.IsMonster) attacker.Battle.nTakeDamage += hit.damage;
        if (attacker.Stat.Kind == EPlayerKind.Our && Battle is { } battle) battle._ourTotalHitDamage += hit.damage;
    }

    /// <summary>
    /// The push carries no state, so the character is given Idle here.
    /// </summary>
    private void OnCharacterRevive(
        NetworkSceneId networkSceneId, HealthPoint remainHealthPoint, bool isChangePosition, Vector3 position, float radY, Current _) =>
        Battle?.OnNetPlayerRevive(networkSceneId, CharacterState.Idle, remainHealthPoint, isChangePosition, position, radY);

    private void OnCharacterUseSkill(NetworkSceneId networkSceneId, int skillId, DateTime time, Current _) =>
        Battle?.OnNetPlayerUseSkill(networkSceneId, skillId, time);

    /// <summary>
    /// The push names no character; whose points these are is left to the battle manager.
    /// </summary>
    private void OnCharacterUpdateEvadePoint(int remainEvadePoint, Current _) => Battle?.OnNetPlayerUpdateEvadePoint(remainEvadePoint);

    private void AIPhaseChanged(NetworkSceneId networkSceneId, int phase_index, Current _) => Battle?.HandleAIPhaseChanged(networkSceneId, phase_index);

    private void AggroTarget(NetworkSceneId networkSceneId, NetworkSceneId aggroTargetNetworkSceneId, Current _) =>
        Battle?.OnNetAggroTarget(networkSceneId, aggroTargetNetworkSceneId);

    private void OnNetCharacterWarningMessage(
        NetworkSceneId networkSceneId, int messageID, string characterName, float sustainTime, float blinkCycleTime, bool clearPrevTexts, Current _) =>
        Battle?.OnNetWarningMessage(networkSceneId, messageID, characterName, sustainTime, blinkCycleTime, clearPrevTexts);

    /// <summary>
    /// The list of targets may be null and is handed on as it is.
    /// </summary>
    private void OnSkillTargetCommander(NetworkSceneId emitter, int skill_id, List<NetworkSceneId>? network_scene_ids, Current _) =>
        Battle?.OnSkillTargetCommander(emitter, skill_id, network_scene_ids);

    private void OnSkillTargetGournd(NetworkSceneId emitter, int skill_id, List<Vector3> postitions, Current _) =>
        Battle?.OnSkillTargetGournd(emitter, skill_id, postitions);

    private void OnRangeTargetCommander(NetworkSceneId emitter, int attack_id, NetworkSceneId network_scene_id, Current _) =>
        Battle?.OnRangeTargetCommander(emitter, attack_id, network_scene_id);

    private void OnPropDamage(NetworkSceneId networkSceneId, NetworkSceneId attackerNetworkSceneId, HealthPoint remainHealthPoint, Current _) =>
        Battle?.OnPropDamage(networkSceneId, attackerNetworkSceneId, remainHealthPoint);

    private void OnOtherCharacterLevelUp(NetworkSceneId targetNetworkSceneID, short level, Current _) =>
        Battle?.OnOtherCharacterLevelUp(targetNetworkSceneID, level);

    /// <summary>
    /// Goes to the character's scene transform without the battle manager. An unknown character, or
    /// one without a live scene object, is skipped.
    /// </summary>
    private void OnAirBorneHeight(NetworkSceneId networkSceneId, float positionY, Current _) =>
        Find<Commander>(networkSceneId)?.NetworkSceneObject.Live()?.NetworkSceneTransform.ProcessAirborne(positionY);

    private void OnActiveBuffResistance(NetworkSceneId targetNetworkSceneID, eActiveBuffType type, bool resistanceImmune, Current _) =>
        Battle?.OnActiveBuffResistance(targetNetworkSceneID, type, resistanceImmune);

    private void OnKnockBackResistance(NetworkSceneId targetNetworkSceneID, eKnockBackMotionType type, bool resistanceImmune, Current _) =>
        Battle?.OnKnockBackResistance(targetNetworkSceneID, type, resistanceImmune);

    private void OnAttackDamageEvasion(NetworkSceneId targetNetworkSceneID, int attackID, Current _) =>
        Battle?.OnAttackDamageEvasion(targetNetworkSceneID, attackID);

    /// <summary>
    /// Sets the flag on the character itself, so it works without a battle manager too.
    /// </summary>
    private void OnUpdateTargetPossible(NetworkSceneId targetNetworkSceneID, bool value, Current _)
    {
        if (Find<Commander>(targetNetworkSceneID) is { } character) character.Battle.IsTargetPossible = value;
    }
}
