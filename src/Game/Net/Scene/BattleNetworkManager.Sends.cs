using System.Numerics;
using MultiGame;

namespace Game;

// What this client tells of the fight. Without a channel there is nobody to tell.
public partial class BattleNetworkManager
{
    private const int Nobody = -1;

    /// <summary>The channel once the scene stands.</summary>
    private ServerPrx? LoadedChannel => IsChannelLoaded ? MultiGameProxy : null;

    public void SendCharacterNormalAttack(Commander attacker, Commander? target, int attackID) =>
        MultiGameProxy?.NormalAttack(attacker.NetworkSceneId, IdOf(target), attackID);

    /// <summary>Reports whom a blow has touched; what it does is decided by the channel, also whether it is a critical one.</summary>
    public void SendCharacterDamage(
        Commander receiver, Commander? attacker, float damage, Vector3 hitPosition, bool isCritical, int attackLayer, int AttackID, bool explosionDamage,
        KnockBackData knockback) =>
        LoadedChannel?.CharacterDamage(new CharacterDamageRequestInfo
        {
            networkSceneId = receiver.NetworkSceneId,
            attackerNetworkSceneId = IdOf(attacker),
            damage = damage,
            attackMotionLayer = attackLayer,
            attackID = AttackID,
            explosionDamage = explosionDamage,
            knockback = knockback,
        });

    public void SendCharacterDeactivateSkill(Commander commander, int skillID) =>
        LoadedChannel?.CharacterDeactivateSkill(commander.NetworkSceneId, skillID);

    public void SendTargetCommander(Commander commander, int skillID, List<NetworkSceneId> targets) =>
        ChannelFor(commander)?.SkillTargetCommander(commander.NetworkSceneId, skillID, targets);

    public void SendTargetGround(Commander commander, int skillID, List<Vector3> targets) =>
        ChannelFor(commander)?.SkillTargetGround(commander.NetworkSceneId, skillID, targets);

    public void SendAggroTarget(Commander commander, int aggroTargetNetworkSceneId) =>
        ChannelFor(commander)?.AggroTarget(commander.NetworkSceneId, aggroTargetNetworkSceneId);

    public void SendAIPhaseChanged(Commander commander)
    {
        if (commander.AiController.Live()?.CurrentBattlePhase is { } phase) LoadedChannel?.AIPhaseChanged(commander.NetworkSceneId, phase.index);
    }

    /// <summary>Lets everybody read a message about a character.</summary>
    public void SendCharacterWarningMessage(
        Commander commander, int messageID, string characterName, float sustainTime, float blinkCycleTime, bool clearPrevTexts) =>
        LoadedChannel?.CharacterWarningMessage(commander.NetworkSceneId, messageID, characterName, sustainTime, blinkCycleTime, clearPrevTexts);

    /// <summary>Tells others how high a character flies.</summary>
    public void SendAirBorneHeight(Commander commander, float positionY) => MultiGameProxy?.AirBorneHeight(commander.NetworkSceneId, positionY);

    private ServerPrx? ChannelFor(Commander commander) => commander.Stat.HasAuthority ? LoadedChannel : null;

    private static NetworkSceneId IdOf(Commander? character) => character ? character.NetworkSceneId : Nobody;
}
