/*
 * Takes messages about deaths, healing, health, shields, buffs, guardians, props, monsters and
 * rewards and carries them into the running level. Most handlers hand their values unchanged to
 * the level's game manager and do nothing while there is none; a few find the character by its
 * network scene id and write the value into it directly. Nothing is queued here, so a message that
 * finds no manager or no character has no later effect. GameMgr, IsChannelLoaded and Find also
 * serve the other handlers of this class.
 */
using DB.game;
using MultiGame;
using OutGame;
using ZozivuVIR;

namespace Game;

// What happens to characters and in the world around them. Who is gone meanwhile is passed over.
public partial class BaseNetworkManager
{
    /// <summary>
    /// Looked up anew at each use and not kept, so a handler gets the manager of the level that
    /// stands now. Null without a level or without a manager of this kind, which is why callers use
    /// ?. on it.
    /// </summary>
    protected static BaseGameManager? GameMgr => Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live();

    /// <summary>
    /// A missing manager fails the pattern and counts as not loaded, so callers need no null check
    /// of their own. Authority changes rely on this to choose between the waiting list and
    /// characters in the scene.
    /// </summary>
    protected static bool IsChannelLoaded => Global.IsInGame && GameMgr is { IsChannelLoadingComplete: true };

    /// <summary>
    /// Null when no live object answers to the id; callers treat that as nothing to do, not as an
    /// error.
    /// </summary>
    protected static T? Find<T>(int networkSceneId) where T : QXObject => Global.ObjectManager.FindByNID<T>(networkSceneId).Live();

    /// <summary>
    /// An error is logged with both ids and goes no further, so in a list of deaths one that fails
    /// does not keep the later ones from being handled.
    /// </summary>
    private void CharacterDeath(NetworkSceneId networkSceneId, NetworkSceneId attackerNetworkSceneId, Current _)
    {
        try
        {
            GameMgr?.OnNetCharacterDeath(networkSceneId, attackerNetworkSceneId);
        }
        catch (Exception error)
        {
            Log.Exception(error, $"{attackerNetworkSceneId} kills {networkSceneId}");
        }
    }

    /// <summary>
    /// A null list counts as empty. Each id shares the same attacker and goes through
    /// CharacterDeath for its error handling.
    /// </summary>
    private void CharacterDeathList(List<NetworkSceneId>? networkSceneIds, NetworkSceneId attackerNetworkSceneId, Current current__)
    {
        foreach (var id in networkSceneIds ?? []) CharacterDeath(id, attackerNetworkSceneId, current__);
    }

    private void CharacterHeal(
        NetworkSceneId networkSceneId, NetworkSceneId healerNetworkSceneId, eHealType healType, int typeIndex, float heal, HealthPoint remainHealthPoint,
        Current _) => GameMgr?.OnNetPlayerHeal(networkSceneId, healerNetworkSceneId, healType, typeIndex, heal, remainHealthPoint);

    /// <summary>
    /// Sets only the maximum; the current health is not touched here.
    /// </summary>
    private void OnCharacterMaxHP(NetworkSceneId networkSceneId, HealthPoint maxHP, Current _)
    {
        if (Find<Player>(networkSceneId) is { } player) player.Battle.MaxHealthPoint = maxHP;
    }

    /// <summary>
    /// Without shield info the shield stays as it was; null does not mean a shield of zero. Shield
    /// and maximum are set in one call.
    /// </summary>
    private void OnUpdateShield(NetworkSceneId networkSceneId, ShieldInfo? shieldInfo, Current _)
    {
        if (shieldInfo != null) Find<Commander>(networkSceneId)?.Battle.SetShieldPoint(shieldInfo.Shield, shieldInfo.MaxShield);
    }

    private void OnUpdateRagePoint(NetworkSceneId network_scene_id, float remain_rage_point, Current _) =>
        GameMgr?.OnNetRagePoint(network_scene_id, remain_rage_point);

    private void OnStatBuff(NetworkSceneId networkSceneId, StatBuff statBuff, Current _) => GameMgr?.OnNetBuffState(networkSceneId, statBuff);

    private void OnActiveBuff(NetworkSceneId network_scene_id, ActiveBuff activeBuff, Current _) =>
        GameMgr?.OnNetActiveBuffState(network_scene_id, activeBuff);

    /// <summary>
    /// Changes only the number kept in the player's network info, and asks for no redraw of the
    /// HUD.
    /// </summary>
    private void OnUpdateBattlePower(NetworkSceneId networkSceneId, int battlePower, Current _)
    {
        if (Find<Player>(networkSceneId)?.NetInfo is { } info) info.CharacterInfo.BattlePower = battlePower;
    }

    private void OnGuardianPlayerChange(
        NetworkSceneId sceneId, eGuardianNetPlayerChangeType changeType, GuardianInfo info, GuardianLastActiveInfo lastInfo, Current _) =>
        GameMgr?.OnNetPlayerGuardianChange(sceneId, changeType, info, lastInfo);

    private void OnGuardianUseActive(
        NetworkSceneId sceneId, GuardianLastActiveInfo lastActiveInfo, List<GuardianCoolTimeInfo> coolTimeInfoList, Current _) =>
        GameMgr?.OnNetPlayerGuardianUseActive(sceneId, lastActiveInfo, coolTimeInfoList);

    private void OnPropInteractState(NetworkSceneId network_scene_id, NetworkSceneId operatorNetworkSceneId, ePropState out_state, Current _) =>
        GameMgr?.OnNetPropInteractState(network_scene_id, operatorNetworkSceneId, out_state);

    private void OnDropReward(int monster_id, NetworkSceneId network_scene_id, RewardInfo out_reward_info, Current _) =>
        GameMgr?.OnDropReward(monster_id, network_scene_id, out_reward_info);

    private void OnMonsterSpawnBroadCast(int monsterId, NetworkSceneId targetNetworkSceneId, bool isRespawn, Current _) =>
        GameMgr?.OnNetMonsterSpawnBroadCast(monsterId, targetNetworkSceneId, isRespawn);

    private void OnMonsterDropRewardBroadCast(
        NetworkSceneId attackerNetworkSceneId, string characterName, int monsterId, NetworkSceneId targetNetworkSceneId, RewardInfo outRewardInfo, Current _) =>
        GameMgr?.OnNetMonsterDropRewardBroadCast(attackerNetworkSceneId, characterName, monsterId, targetNetworkSceneId, outRewardInfo);

    private void OnQuestCompleted(int quest_id, RewardInfo out_reward_info, Current _) => GameMgr?.OnQuestCompleted(quest_id, out_reward_info);
}
