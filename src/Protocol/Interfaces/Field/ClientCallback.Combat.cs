/*
 * Tells a client, one message at a time, of attacks, skills, buffs, healing, death, revival and
 * changes of level, looks or guild among the characters of a channel. It is one part of a partial
 * interface and forms a single contract with the messages about the course of the game. Characters
 * go by their NetworkSceneId, which the receiver must match to the ones it knows. Every message is
 * one-way and returns nothing, so the sender can't learn from it whether it was handled. A message
 * marked Waiting gives the reason in its mark, often another message or a pose that tells the
 * same.
 */
using System.Numerics;
using DB.game;
using Shared;

namespace MultiGame;

/// <summary>What happens to characters.</summary>
partial interface ClientCallback
{
    [OneWay] void CharacterDamage(CharacterDamageResponseInfo characterDamageResponseInfo);
    /// <summary>
    /// The time is a moment and not a length, so comparing it with a local clock works only if both
    /// clocks agree.
    /// </summary>
    [OneWay] void OnNormalAttack(NetworkSceneId attackerNetworkSceneId, NetworkSceneId targetNetworkSceneId, int attackId, DateTime now);
    [Waiting("Each way of using a skill has a message of its own.")]
    [OneWay] void OnCharacterSkill(NetworkSceneId networkSceneId, int skillId, DateTime time);
    /// <summary>
    /// This is the message to rely on for a skill in use: by their marks, OnCharacterActivateSkill
    /// would repeat it, and the pose that follows ends the skill.
    /// </summary>
    [OneWay] void OnCharacterUseSkill(NetworkSceneId networkSceneId, int skillId, DateTime time);
    [Waiting("OnCharacterUseSkill tells it already.", For = "Game")]
    [OneWay] void OnCharacterActivateSkill(NetworkSceneId networkSceneId, int skillId, DateTime time);
    [Waiting("The pose that follows ends the skill.", For = "Game")]
    [OneWay] void OnCharacterDeactivateSkill(NetworkSceneId networkSceneId, int skillId, DateTime time);
    /// <summary>
    /// Targets go by id, so a receiver can follow them while they move; SkillTargetGround sends
    /// fixed points instead.
    /// </summary>
    [OneWay] void SkillTargetCommander(NetworkSceneId emitter, int skill_id, List<NetworkSceneId> network_scene_ids);
    [OneWay] void SkillTargetGround(NetworkSceneId emitter, int skill_id, List<Vector3> postitions);
    [Waiting("Blows from afar find their targets where they are seen.")]
    [OneWay] void RangeTargetCommander(NetworkSceneId emitter, int attack_id, NetworkSceneId network_scene_id);
    [Waiting("Nobody sees whom others aim at.", For = "Game")]
    [OneWay] void CharacterTarget(NetworkSceneId networkSceneId, NetworkSceneId targetNetworkSceneId);
    [OneWay] void AggroTarget(NetworkSceneId networkSceneId, NetworkSceneId aggroTargetNetworkSceneId);
    /// <summary>
    /// Names the target and the attack but not the attacker, so the receiver can't tell from this
    /// message alone whose blow missed.
    /// </summary>
    [OneWay] void OnAttackDamageEvasionNotify(NetworkSceneId targetNetworkSceneID, int attackID);
    [Waiting("The pose shows the dodge.", For = "Game")]
    [OneWay] void OnCharacterEvade(NetworkSceneId networkSceneId);
    /// <summary>
    /// Names no character, unlike its neighbours. It carries the points that remain and not the
    /// change, so a receiver sets its count and doesn't subtract.
    /// </summary>
    [OneWay] void OnCharacterUpdateEvadePoint(int remainEvadePoint);

    /// <summary>A buff that began, changed, or ended: then its end time is the minimum date.</summary>
    [OneWay] void OnActiveBuff(NetworkSceneId networkSceneId, ActiveBuff activeBuff);

    /// <summary>A buff that began, changed, or ended: then its end time is the minimum date.</summary>
    [OneWay] void OnStatBuff(NetworkSceneId networkSceneId, StatBuff statBuff);

    /// <summary>
    /// The shield may be null, so a receiver must check it before reading; an absent shield is a
    /// valid message.
    /// </summary>
    [OneWay] void OnUpdateShield(NetworkSceneId networkSceneId, ShieldInfo? shieldInfo);
    /// <summary>
    /// A resisted buff needs its own message, since OnActiveBuff speaks only of buffs that began,
    /// changed or ended.
    /// </summary>
    [OneWay] void OnActiveBuffResistanceNotify(NetworkSceneId targetNetworkSceneID, eActiveBuffType type, bool resistanceImmune);
    [OneWay] void OnKnockBackResistanceNotify(NetworkSceneId targetNetworkSceneID, eKnockBackMotionType type, bool resistanceImmune);

    /// <summary>
    /// Carries the amount healed and also the health that results, so a receiver can set the health
    /// from the latter and need not add up heals.
    /// </summary>
    [OneWay]
    void CharacterHeal(NetworkSceneId networkSceneId, NetworkSceneId healerNetworkSceneId, eHealType healType, int typeIndex, float heal,
        HealthPoint remainHealthPoint);
    /// <summary>
    /// Only the maximum is sent; the current health is not part of the message.
    /// </summary>
    [OneWay] void OnCharacterMaxHP(NetworkSceneId networkSceneID, HealthPoint maxHP);
    /// <summary>
    /// One victim for each message: three who fall to the same attacker take three messages, as the
    /// mark of CharacterDeathList says.
    /// </summary>
    [OneWay] void CharacterDeath(NetworkSceneId networkSceneId, NetworkSceneId attackerNetworkSceneId);
    [Waiting("Everybody falls by himself.")]
    [OneWay] void CharacterDeathList(List<NetworkSceneId> networkSceneId, NetworkSceneId attackerNetworkSceneId);
    /// <summary>
    /// Position and radY are value types and hold something in any case, so check isChangePosition
    /// before using them.
    /// </summary>
    [OneWay]
    void OnCharacterRevive(NetworkSceneId networkSceneId, HealthPoint remainHealthPoint, bool isChangePosition, Vector3 position,
        float radY);
    /// <summary>
    /// Sends the helper and the remaining time together, which is why the messages for a rise, a
    /// fall and the remaining seconds are marked as waiting. The seconds are a float here, so
    /// fractions are kept.
    /// </summary>
    [OneWay] void CharacterRevivalReset(NetworkSceneId network_scene_id, NetworkSceneId helper_network_scene_id, float remainSeconds);
    [Waiting("CharacterRevivalReset tells who helps, and how long it takes.")]
    [OneWay] void CharacterReviveIncrease(NetworkSceneId networkSceneId);
    [Waiting("CharacterRevivalReset tells who helps, and how long it takes.")]
    [OneWay] void CharacterReviveDecrease(NetworkSceneId networkSceneId);
    [Waiting("CharacterRevivalReset tells it.")]
    [OneWay] void OnRemainReviveTime(NetworkSceneId network_scene_id, int seconds);

    [Waiting("The pose says it.")]
    [OneWay] void ChangeCharacterState(NetworkSceneId network_scene_id, CharacterState state);
    [Waiting("No class has rage.")]
    [OneWay] void UpdateRagePoint(NetworkSceneId network_scene_id, float remain_rage_point);
    [Waiting("Everybody can be aimed at.")]
    [OneWay] void OnUpdateTargetPossible(NetworkSceneId targetNetworkSceneID, bool value);
    [OneWay] void AIPhaseChanged(NetworkSceneId networkSceneId, int phase_index);
    [Waiting("The service moves all monsters itself.")]
    [OneWay]
    void AIPhasePatternInfo(NetworkSceneId networkSceneId, int phase_index, float phase_ElapsedTime, int pattern_id, int patternSkillCount,
        int currentPatternUpdateCount, float currentPatternAge);
    /// <summary>
    /// Only the number of the text is sent, with a name to go with it, so the receiver has to find
    /// the words by messageID.
    /// </summary>
    [OneWay]
    void CharacterWarningMessage(NetworkSceneId networkSceneId, int messageID, string characterName, float sustainTime,
        float blinkCycleTime, bool clearPrevTexts);

    [OneWay] void OnUpdateBattlePower(NetworkSceneId networkSceneId, int battlePower);
    [OneWay] void OnOtherCharacterLevelUp(NetworkSceneId targetNetworkSceneID, short level);
    [OneWay] void OnUpdateChangeTitle(NetworkSceneId networkSceneId, short titleId);
    [Waiting("OnUpdateChangeEquipment tells it.")]
    [OneWay] void UpdateEquipment(NetworkSceneId network_scene_id, List<t_equip_item> equipment);
    /// <summary>
    /// Takes the same arguments as UpdateEquipment, whose mark names this message as the one that
    /// tells of new equipment.
    /// </summary>
    [OneWay] void OnUpdateChangeEquipment(NetworkSceneId network_scene_id, List<t_equip_item> equipment_list);
    [OneWay] void OnUpdateChangeCostumeEquipment(NetworkSceneId network_scene_id, List<t_costume_equip_item> costumeItem_list);
    [OneWay] void OnUpdateGuildInfo(NetworkSceneId network_scene_id, CharacterGuildInfo guild_info);
    [OneWay]
    void OnGuardianUseActive(NetworkSceneId networkSceneId, GuardianLastActiveInfo guardianLastActiveInfo,
        List<GuardianCoolTimeInfo> guardianCoolTimeInfoList);
    /// <summary>
    /// The guardian and its last active use come along whatever changeType says, so a receiver has
    /// to look at changeType to know what is new.
    /// </summary>
    [OneWay]
    void OnGuardianNetPlayerChange(NetworkSceneId networkSceneId, eGuardianNetPlayerChangeType changeType, GuardianInfo guardianInfo,
        GuardianLastActiveInfo guardianLastActiveInfo);
}
