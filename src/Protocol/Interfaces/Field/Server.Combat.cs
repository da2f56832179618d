/*
 * Declares how a client reports movement and fighting, in two kinds of calls. OneWay messages such
 * as Transform return void, so the client is not told by them whether the server accepted what it
 * sent. Calls that return eSERVER_ERROR can be refused, such as evading, reviving and beginning a
 * skill. Charging and channeling skills need two calls, Began and then Ended, while the other
 * skills need one. Some messages, such as AnimState, share their name with one in ClientCallback
 * that goes the other way.
 */
using System.Numerics;
using AI;
using Shared;

namespace MultiGame;

/// <summary>How characters move and fight.</summary>
partial interface Server
{
    [OneWay] void Transform(TransformInfo transform);
    [Waiting("Clients move one character each.", For = "Game")]
    [OneWay] void TransformList(TransformInfo[]? transforms);
    [Waiting("Clients tell each step.", For = "Game")]
    [OneWay] void PointToPointMove(PointToPointTransform pointToPointTransform);
    [OneWay] void AnimState(AnimStateInfo animStateInfo);
    [OneWay] void ChangeAnimSpeed(NetworkSceneId network_scene_id, float animSpeed);
    /// <summary>
    /// Reports the height alone; OnAirBorneHeight carries the same two values to the clients.
    /// </summary>
    [OneWay] void AirBorneHeight(NetworkSceneId networkSceneId, float positionY);

    [OneWay] void NormalAttack(NetworkSceneId attackerNetworkSceneId, NetworkSceneId targetNetworkSceneId, int attackId);

    /// <summary>A hit that this client saw. What it does is for the server to say.</summary>
    [OneWay] void CharacterDamage(CharacterDamageRequestInfo characterDamageRequestInfo);

    [Waiting("The touch that begins a skill tells it.", For = "Game")]
    [OneWay] void CharacterUseSkill(NetworkSceneId networkSceneId, int skillIdInfoIndex, Vector3 targetPosition);
    [Waiting("The touch that begins a skill tells it.", For = "Game")]
    [OneWay] void CharacterActivateSkill(NetworkSceneId networkSceneId, int skillInfoIndex, Vector3 targetPosition);
    /// <summary>
    /// Only the end of a skill is told this way, since its beginning comes with the
    /// OnTouchPhaseBegan requests.
    /// </summary>
    [OneWay] void CharacterDeactivateSkill(NetworkSceneId networkSceneId, int skillInfoIndex);
    /// <summary>
    /// Names the targets as objects in the scene; SkillTargetGround does the same with points for
    /// skills aimed at the ground.
    /// </summary>
    [OneWay] void SkillTargetCommander(NetworkSceneId emitter, int skill_id, List<NetworkSceneId> network_scene_ids);
    [OneWay] void SkillTargetGround(NetworkSceneId emitter, int skill_id, List<Vector3> postitions);
    [OneWay] void PropDamage(NetworkSceneId network_scene_id, NetworkSceneId target_network_scene_id);
    [OneWay] void CharacterTarget(NetworkSceneId networkSceneId, NetworkSceneId targetNetworkSceneId);

    /// <summary>The target of a character that this client moves, or -1.</summary>
    [OneWay] void AggroTarget(NetworkSceneId networkSceneId, NetworkSceneId aggroTargetNetworkSceneId);

    [Waiting("The service moves all monsters itself.")]
    [OneWay]
    void AddThreat(NetworkSceneId networkSceneId, NetworkSceneId targetNetworkSceneId, float value, float threatRatio,
        float additionalThreat, AIThreatType type);
    [Waiting("The service moves all monsters itself.")]
    [OneWay] void MultiplyThreat(NetworkSceneId networkSceneId, NetworkSceneId targetNetworkSceneId, float threatRatio, AIThreatType type);
    [Waiting("The service moves all monsters itself.")]
    [OneWay] void ResetThreat(NetworkSceneId networkSceneId, NetworkSceneId targetNetworkSceneId, AIThreatType type);
    /// <summary>
    /// Carries the index of the phase and not a step, so the receiver needs no count of its own.
    /// </summary>
    [OneWay] void AIPhaseChanged(NetworkSceneId networkSceneId, int phaseIndex);
    [Waiting("The service moves all monsters itself.")]
    [OneWay]
    void AIPhasePatternInfo(NetworkSceneId networkSceneId, int phaseIndex, float phaseElapsedTime, int patternId, int patternSkillCount,
        int currentPatternUpdateCount, float currentPatternAge);

    [Waiting("CharacterRevivalAreaEnter tells who helps.")]
    [OneWay] void CharacterReviveIncrease(NetworkSceneId networkSceneId);
    [Waiting("CharacterRevivalAreaLeave tells who stops.")]
    [OneWay] void CharacterReviveDecrease(NetworkSceneId networkSceneId);
    /// <summary>
    /// The text goes as messageID and not as words; only the character's name is sent as a string.
    /// </summary>
    [OneWay]
    void CharacterWarningMessage(NetworkSceneId networkSceneId, int messageID, string characterName, float sustainTime,
        float blinkCycleTime, bool clearPrevTexts);
    /// <summary>
    /// Both ids have the same type, so swapped arguments would still compile: the boss comes first,
    /// the player second.
    /// </summary>
    [OneWay] void OnTouchSignalInQTE(NetworkSceneId boss_network_scene_id, NetworkSceneId player_network_scene_id);
    [OneWay] void ChangeEquipmentNotify();
    [OneWay] void RequestPveNextFloor();

    eSERVER_ERROR CharacterEvade(NetworkSceneId networkSceneId);
    eSERVER_ERROR CharacterRevive(NetworkSceneId networkSceneId);
    /// <summary>
    /// Takes no id, unlike CharacterRevive, so the server has to know from the connection who is
    /// meant.
    /// </summary>
    eSERVER_ERROR ReviveUseBonusCash();
    /// <summary>
    /// The helper comes first and the one to be revived second; the compiler can't notice an
    /// exchange. Each Enter is matched by CharacterRevivalAreaLeave with the same ids, or the
    /// helper would still count as helping.
    /// </summary>
    eSERVER_ERROR CharacterRevivalAreaEnter(NetworkSceneId helper_network_scene_id, NetworkSceneId network_scene_id, Vector3 pos);
    eSERVER_ERROR CharacterRevivalAreaLeave(NetworkSceneId helper_network_scene_id, NetworkSceneId network_scene_id, Vector3 pos);
    [Waiting("Skills of players call nobody, and monsters are moved by the service.")]
    eSERVER_ERROR CharacterSkillSummon(NetworkSceneId summonerNetworkSceneId, int summon_id, List<Position> request);
    /// <summary>
    /// This skill has no second call, so its cooldown time is already in the answer.
    /// </summary>
    eSERVER_ERROR PlayerCallSkill_OnTouchPhaseBegan(NetworkSceneId networkSceneID, short skillSetId, byte skillLinkCount,
        out DateTime setCoolTime);
    eSERVER_ERROR PlayerDevelopSkill_OnTouchPhaseBegan(NetworkSceneId networkSceneID, short skillSetId, out DateTime setCoolTime);
    /// <summary>
    /// Gives only the start time, because the skill and its cooldown are not settled until the
    /// touch ends.
    /// </summary>
    eSERVER_ERROR PlayerChargingSkill_OnTouchPhaseBegan(NetworkSceneId networkSceneID, short skillSetId, out DateTime startTime);
    /// <summary>
    /// Must follow Began with the same skillSetId. The client sends the set and learns from the
    /// answer which skillId came of it.
    /// </summary>
    eSERVER_ERROR PlayerChargingSkill_OnTouchPhaseEnded(NetworkSceneId networkSceneID, short skillSetId, out int skillId,
        out DateTime setCoolTime);
    /// <summary>
    /// Works as the charging pair does: Began answers with startTime, Ended with skillId and
    /// setCoolTime.
    /// </summary>
    eSERVER_ERROR PlayerChannelingSkill_OnTouchPhaseBegan(NetworkSceneId networkSceneID, short skillSetId, out DateTime startTime);
    eSERVER_ERROR PlayerChannelingSkill_OnTouchPhaseEnded(NetworkSceneId networkSceneID, short skillSetId, out int skillId,
        out DateTime setCoolTime);

    /// <summary>Uses a prop, enters a trigger, talks to somebody.</summary>
    eSERVER_ERROR RequestActionAsync(NetworkSceneId network_scene_id, eObjectActionType action_type, Vector3 position);
}
