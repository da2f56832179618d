using System.Numerics;
using LevelDesign;

namespace MultiGame;

/// <summary>Who is in the channel, and how everybody moves.</summary>
partial interface ClientCallback
{
    /// <summary>Asks whether the client is alive; all other operations expect no answer.</summary>
    bool PingAsync();

    [OneWay] void ConnectionDuplicated();

    /// <summary>The connection will be closed, and that is no failure.</summary>
    [OneWay] void OnNoneNotifyNetworkClosed();

    [OneWay] void OnBanFromOwner();
    [OneWay] void OnChangeOwner(NetworkSceneId owner_network_scene_id);
    [OneWay] void OnJoinWaitTime(TimeSpan waitTimes);
    [OneWay] void OnLoadingProgress(NetworkSceneId network_scene_id, float progress);
    [OneWay] void LoadingCompletedAsync(NetworkSceneId networkSceneId, float progress);
    [OneWay] void OnReady(NetworkSceneId networkSceneID, bool is_ready);
    [OneWay]
    void OnGamePlayersStatus(ChannelUid channelUid, NetworkSceneId authority_network_scene_id, List<NetworkSceneId> connected_users,
        List<NetworkSceneId> disconnected_users);
    [OneWay] void OnMoveTargetZoneNotify(int zoneID);
    [OneWay] void OnLeaveWarnningMessage(int messageID, DateTime leaveDateTime);
    [OneWay] void OnDungeonChannelChanged(DungeonChannel room_info);
    [OneWay] void CollisionTestPacket(Vector3 pos, float radius);

    [OneWay] void OnJoin(NetObject? player);
    [OneWay] void OnJoinList(List<NetObject> peer_list);
    [OneWay] void OnLeave(NetworkSceneId network_scene_id, bool disappear);
    [OneWay] void OnLeaveList(List<NetworkSceneId> network_scene_id, bool disappear);
    [OneWay] void OnUpdateObject(NetObject network_object);
    [OneWay] void ResetGame(List<NetObject> network_objects);
    [OneWay] void OnMonsterSpawnBroadCast(int monsterId, NetworkSceneId targetNetworkSceneId, bool isRespawn);
    [OneWay] void OnClearSpawnGroup(int groupID);

    /// <summary>From now on the given player's client moves these objects.</summary>
    [OneWay] void UpdateAuthority(NetworkSceneId authority_network_scene_id, List<NetworkSceneId> network_scene_ids);

    [OneWay] void ReleaseAuthority(NetworkSceneId origin_authority_network_scene_id, List<NetworkSceneId> network_scene_ids);
    [OneWay]
    void BossUpdateAuthority(NetworkSceneId authority_network_scene_id, NetworkSceneId networkSceneId, List<AIThreat> list,
        int next_phase_index);

    [OneWay] void Transform(TransformInfo transform);
    [OneWay] void TransformList(TransformInfo[]? transforms);
    [OneWay] void DirectionalMove(TransformInfo transform, int animHash);
    [OneWay] void PointToPointMove(PointToPointTransform pointToPointTransform, int animHash);
    [OneWay] void NaviPathMove(PathListTranform naviPathTransform);
    [OneWay] void OnNetAction(NetActionBase action);
    [OneWay] void OnNetActionList(List<NetActionBase> actionList);
    [OneWay] void AnimState(AnimStateInfo animStateInfo);
    [OneWay] void ChangeAnimSpeed(NetworkSceneId network_scene_id, float animSpeed);
    [OneWay] void Warp(List<PlayerWarpInfo> warp_info_list, bool useMotion);
    [OneWay] void BossWarp(List<PlayerWarpInfo> warp_info_list);
    [OneWay] void OnAirBorneHeight(NetworkSceneId networkSceneId, float positionY);

    [OneWay] void OnPropInteractState(NetworkSceneId network_scene_id, NetworkSceneId operatorNetworkSceneId, ePropState out_state);
    [OneWay] void OnPropAbilityState(NetworkSceneId network_scene_id, NetworkSceneId operatorNetworkSceneId, ePropState out_state);
    [OneWay] void OnPropDamage(NetworkSceneId networkSceneId, NetworkSceneId attackerNetworkSceneId, HealthPoint remainHealthPoint);
    [OneWay] void OnLevelDesignOperate(LDOperateBase? operate);
}
