using MultiGame;
using ZozivuVIR;

namespace Game;

// One client drives each monster, and the characters of players whose connection broke.
public partial class BaseNetworkManager
{
    /// <summary>Somebody came back. Whoever drives his character goes on until the server says otherwise.</summary>
    public void OnReconnected(int networkSceneId)
    {
        if (FindOther(networkSceneId) is not { Stat.HasAuthority: false } character) return;
        character.Stat.HasAuthority = false;
        NetworkScene.OnReconnected(networkSceneId);
    }

    /// <summary>Somebody's connection broke: his character stops here and is driven by this client.</summary>
    public void ChannelLeave(ChannelUid roomIndex, CharacterUid playerUid, string playerName, NetworkSceneId networkSceneId)
    {
        if (FindOther(networkSceneId) is not { Stat.HasAuthority: false } character) return;
        character.Battle.StopAllActions(character.Battle.verifyingSkill, gotoIdle: true, skillCancel: true);
        SetAuthority(character, true);
    }

    private void OnGamePlayersStatus(
        ChannelUid room_index, NetworkSceneId host_network_scene_id, List<NetworkSceneId>? connected_users, List<NetworkSceneId>? disconnected_users, Current _)
    {
        foreach (var id in connected_users ?? []) OnReconnected(id);
        foreach (var id in disconnected_users ?? []) ChannelLeave(room_index, 0, "", id);
    }

    private void UpdateAuthority(NetworkSceneId authority_network_scene_id, List<NetworkSceneId>? network_scene_ids, Current _)
    {
        if (network_scene_ids == null) Log.Error("UpdateHost network_scene_ids is null!");
        else OnChangedAuthority(true, authority_network_scene_id, network_scene_ids);
    }

    private void ReleaseAuthority(NetworkSceneId origin_host_network_scene_id, List<NetworkSceneId>? network_scene_ids, Current _)
    {
        if (network_scene_ids != null) OnChangedAuthority(false, origin_host_network_scene_id, network_scene_ids);
    }

    private void BossUpdateAuthority(
        NetworkSceneId authority_network_scene_id, NetworkSceneId networkSceneId, List<AIThreat> list, int next_phase_index, Current _) =>
        OnChangedAuthority(true, authority_network_scene_id, [networkSceneId]);

    private void OnChangedAuthority(bool isNew, NetworkSceneId authority_network_scene_id, List<NetworkSceneId> network_scene_ids)
    {
        if (!IsChannelLoaded)
        {
            // Nobody stands there yet. Whoever is made from the list finds it in his row.
            foreach (var character in NetworkObjects.OfType<NetCharacter>())
                if (network_scene_ids.Contains(character.networkSceneID)) character.authority_network_scene_id = isNew ? authority_network_scene_id : -1;
            return;
        }
        var isOwn = authority_network_scene_id == OwnPlayer.Current?.NetworkSceneId;
        foreach (var id in network_scene_ids)
        {
            if (Find<Commander>(id) is not { } character) continue;
            if (!isNew) character.AiController.Live()?.ResetTargetCharacter();
            if (character._peerInfo is { } peer) peer.authority_network_scene_id = isNew ? authority_network_scene_id : -1;
            // Who is driven by another client now is no longer driven by this one.
            if (!isOwn && !(isNew && character.Stat.HasAuthority)) continue;
            SetAuthority(character, isOwn && isNew);
            if (character.IsActiveSceneObject()) character.AiController.Live()?.SetBehavior(isOwn && isNew);
        }
    }

    private static void SetAuthority(Commander character, bool isOwn)
    {
        if (character.Stat.HasAuthority != isOwn)
        {
            // The first sample, sent or received, counts from where the character stands.
            character.NetworkSceneObject.Live()?.NetworkSceneTransform
                .ResetTransform(character.Transform.Position, character.Transform.WorldRotation.ToEuler().Y);
            character.ResetDelta();
        }
        character.Stat.HasAuthority = isOwn;
    }

    /// <summary>Another player's character in a channel that is loaded.</summary>
    private static Commander? FindOther(int networkSceneId) =>
        IsChannelLoaded && networkSceneId != OwnPlayer.Current?.NetworkSceneId ? Find<Commander>(networkSceneId) : null;
}
