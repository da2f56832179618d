/*
 * Declares what the server of a channel pushes to keep a client's picture of the scene current:
 * who enters and leaves, whose client moves what, how objects move and what state props are in.
 * Objects come as NetObject through OnJoin and OnJoinList, while many later messages name them
 * only by NetworkSceneId, so a receiver has to find its objects by that id. The messages other
 * than PingAsync return void, so the sender can't learn from them whether a client acted on them.
 * Where Waiting is set, its text gives the reason, often another message that tells the same.
 */
using System.Numerics;
using LevelDesign;

namespace MultiGame;

/// <summary>Who is in the channel, and how everybody moves.</summary>
partial interface ClientCallback
{
    /// <summary>Asks whether the client is alive; all other operations expect no answer.</summary>
    [Waiting("The connection itself notices who is gone.")]
    bool PingAsync();

    [Waiting("The lobby tells it.")]
    [OneWay] void ConnectionDuplicated();

    /// <summary>The connection will be closed, and that is no failure.</summary>
    [Waiting("The client closes the channel that it leaves.")]
    [OneWay] void OnNoneNotifyNetworkClosed();

    [Waiting("Parties send away, not channels.")]
    [OneWay] void OnBanFromOwner();
    /// <summary>
    /// Names only the new owner; the owner at the time of entering comes from LoadingCompletedAsync
    /// of Server.
    /// </summary>
    [OneWay] void OnChangeOwner(NetworkSceneId owner_network_scene_id);
    [Waiting("Nobody waits for a place in a channel.")]
    [OneWay] void OnJoinWaitTime(TimeSpan waitTimes);
    [Waiting("A battle begins when all are there; nobody sees how far the others are.")]
    [OneWay] void OnLoadingProgress(NetworkSceneId network_scene_id, float progress);
    [Waiting("OnJoin tells who has loaded.")]
    [OneWay] void LoadingCompletedAsync(NetworkSceneId networkSceneId, float progress);
    [Waiting("The party tells who is ready.")]
    [OneWay] void OnReady(NetworkSceneId networkSceneID, bool is_ready);
    [Waiting("OnJoin and OnLeave tell it.")]
    [OneWay]
    void OnGamePlayersStatus(ChannelUid channelUid, NetworkSceneId authority_network_scene_id, List<NetworkSceneId> connected_users,
        List<NetworkSceneId> disconnected_users);
    [OneWay] void OnMoveTargetZoneNotify(int zoneID);
    [Waiting("The end of the service is told by the lobby.")]
    [OneWay] void OnLeaveWarnningMessage(int messageID, DateTime leaveDateTime);
    [Waiting("The party tells it.")]
    [OneWay] void OnDungeonChannelChanged(DungeonChannel room_info);
    [Waiting("A tool of servers that show where they hit.")]
    [OneWay] void CollisionTestPacket(Vector3 pos, float radius);

    /// <summary>
    /// The player may be null, so a receiver checks before it reads anything from it.
    /// </summary>
    [OneWay] void OnJoin(NetObject? player);
    [OneWay] void OnJoinList(List<NetObject> peer_list);
    [OneWay] void OnLeave(NetworkSceneId network_scene_id, bool disappear);
    [Waiting("Everybody leaves by himself.")]
    [OneWay] void OnLeaveList(List<NetworkSceneId> network_scene_id, bool disappear);
    [Waiting("What changes of somebody has messages of its own.")]
    [OneWay] void OnUpdateObject(NetObject network_object);
    [Waiting("No channel begins anew.")]
    [OneWay] void ResetGame(List<NetObject> network_objects);
    /// <summary>
    /// monsterId is a plain number, while the NetworkSceneId names one object in the scene, so two
    /// monsters with the same monsterId stay apart.
    /// </summary>
    [OneWay] void OnMonsterSpawnBroadCast(int monsterId, NetworkSceneId targetNetworkSceneId, bool isRespawn);
    /// <summary>
    /// Carries the group alone and no scene ids, so the receiver must know by itself what belongs
    /// to it.
    /// </summary>
    [OneWay] void OnClearSpawnGroup(int groupID);

    /// <summary>From now on the given player's client moves these objects.</summary>
    [OneWay] void UpdateAuthority(NetworkSceneId authority_network_scene_id, List<NetworkSceneId> network_scene_ids);

    [Waiting("UpdateAuthority names the next one at once.")]
    [OneWay] void ReleaseAuthority(NetworkSceneId origin_authority_network_scene_id, List<NetworkSceneId> network_scene_ids);
    [Waiting("The service moves all monsters itself.")]
    [OneWay]
    void BossUpdateAuthority(NetworkSceneId authority_network_scene_id, NetworkSceneId networkSceneId, List<AIThreat> list,
        int next_phase_index);

    [OneWay] void Transform(TransformInfo transform);
    /// <summary>
    /// The array may be null, which a loop over it would not survive.
    /// </summary>
    [OneWay] void TransformList(TransformInfo[]? transforms);
    [Waiting("Whoever the service moves has a goal.")]
    [OneWay] void DirectionalMove(TransformInfo transform, int animHash);
    /// <summary>
    /// animHash travels beside the move here; the message of the same purpose in Server has no such
    /// value.
    /// </summary>
    [OneWay] void PointToPointMove(PointToPointTransform pointToPointTransform, int animHash);
    [Waiting("The service tells each stretch of a way by itself.")]
    [OneWay] void NaviPathMove(PathListTranform naviPathTransform);
    [Waiting("Moves are told one by one.")]
    [OneWay] void OnNetAction(NetActionBase action);
    [Waiting("Moves are told one by one.")]
    [OneWay] void OnNetActionList(List<NetActionBase> actionList);
    [OneWay] void AnimState(AnimStateInfo animStateInfo);
    [OneWay] void ChangeAnimSpeed(NetworkSceneId network_scene_id, float animSpeed);
    /// <summary>
    /// useMotion holds for the whole list, so warps with and without motion need two messages.
    /// </summary>
    [OneWay] void Warp(List<PlayerWarpInfo> warp_info_list, bool useMotion);
    [OneWay] void BossWarp(List<PlayerWarpInfo> warp_info_list);
    /// <summary>
    /// Only the height is sent; the other two coordinates have to come from the moves.
    /// </summary>
    [OneWay] void OnAirBorneHeight(NetworkSceneId networkSceneId, float positionY);

    /// <summary>
    /// The first id is the prop, the second whoever operates it. In spite of its name, out_state is
    /// an ordinary input.
    /// </summary>
    [OneWay] void OnPropInteractState(NetworkSceneId network_scene_id, NetworkSceneId operatorNetworkSceneId, ePropState out_state);
    [OneWay] void OnPropAbilityState(NetworkSceneId network_scene_id, NetworkSceneId operatorNetworkSceneId, ePropState out_state);
    /// <summary>
    /// Carries the health that is left and not the loss, so a receiver sets the value and must not
    /// subtract it.
    /// </summary>
    [OneWay] void OnPropDamage(NetworkSceneId networkSceneId, NetworkSceneId attackerNetworkSceneId, HealthPoint remainHealthPoint);
    /// <summary>
    /// The operation may be null and needs a check before use.
    /// </summary>
    [OneWay] void OnLevelDesignOperate(LDOperateBase? operate);
}
