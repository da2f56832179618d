using LevelDesign;
using MultiGame;
using TBL.PropTable;
using ZozivuVIR;

namespace Game;

// What is in the channel. Towns and fields take their characters to talk to and their portals from the level design, all else from it.
public partial class BaseNetworkManager
{
    /// <summary>Begins the list of players anew with the own one, as the channel described it when it was joined.</summary>
    public void SetMyPlayerInfo()
    {
        Peers = [_multiGameServer!.MyPeerInfo!.CopyTable()!];
        _multiGameServer.MyPeerInfo = null;
    }

    /// <summary>Takes over everything that is in the channel; who is among <see cref="Peers"/> already stays.</summary>
    public void SetPeers(List<NetObject>? networkObjects)
    {
        if (networkObjects == null) return;
        var setting = Global.GameManager.IngameSetting;
        var isZone = setting.World.IsZone;
        NetworkObjects.Clear();
        Peers ??= [];
        foreach (var networkObject in networkObjects)
        {
            if (isZone && IsOfTheLevel(networkObject)) continue;
            NetworkObjects.Add(networkObject);
            if (networkObject is NetCharacter character && GetPeer(character.networkSceneID) == null) Peers.Add(character);
        }
        if (isZone) AddLevelDesign(setting.WorldType, setting.IngameID, setting.IngameLevelType);
    }

    public void ResetPeers() => Peers?.Clear();

    public NetCharacter? GetPeer(int network_scene_id)
    {
        if (Peers == null) return null;
        foreach (var peer in Peers)
            if (peer.networkSceneID == network_scene_id) return peer;
        return null;
    }

    /// <summary>Puts an object into the lists, in place of an older one of its number.</summary>
    public void UpdatePeerInfo(NetObject networkObject)
    {
        RemovePeerInfo(networkObject.networkSceneID);
        if (networkObject is NetCharacter character) (Peers ??= []).Add(character);
        NetworkObjects.Add(networkObject);
    }

    public void RemovePeerInfo(int network_scene_id)
    {
        NetworkObjects.RemoveAll(networkObject => networkObject.networkSceneID == network_scene_id);
        Peers?.RemoveAll(peer => peer.networkSceneID == network_scene_id);
    }

    /// <summary>Whom and what this client takes from the level design, whatever the channel says of it.</summary>
    private static bool IsOfTheLevel(NetObject networkObject) =>
        networkObject.type == eObjectType.NPC
        || networkObject.type == eObjectType.PROP && Prop.Map_.GetValueOrDefault(networkObject.tblID) is { PropType: ePropType.Portal };

    private void AddLevelDesign(eWorldType world, int zone, int levelType)
    {
        var design = Global.DataManager.LevelDesignData;
        foreach (var place in design.GetSpawnerList(world, zone, levelType, eObjectType.NPC))
        {
            var character = Place(new NetNPC
            {
                HealthPoint = 1,
                MaxHealthPoint = 1,
                authority_network_scene_id = -1,
                state = CharacterState.Idle,
            }, place);
            NetworkObjects.Add(character);
            Peers!.Add(character);
        }
        foreach (var portal in design.GetPortalList(world, zone, levelType))
            if (portal._spawner._active) NetworkObjects.Add(Place(new NetPropObject { enabled = true }, portal._spawner));
    }

    private static T Place<T>(T placed, LDSpawnObject place) where T : NetObject
    {
        (placed.networkSceneID, placed.tblID, placed.type) = (place._networkSceneID, place._tblID, place._objectType);
        (placed.position, placed.radY, placed.localScale) = (place._position, place._radY, place._localScale);
        return placed;
    }

    private void OnJoinPlayer(NetObject? peer, Current _)
    {
        if (peer == null) return;
        UpdatePeerInfo(peer);
        GameMgr?.OnNetJoinPlayer(peer);
    }

    private void OnJoinList(List<NetObject>? peer_list, Current current__)
    {
        foreach (var peer in peer_list ?? [])
        {
            try
            {
                OnJoinPlayer(peer, current__);
            }
            catch (Exception error)
            {
                // One that cannot be made must not keep the others out.
                Log.Exception(error, $"Object {peer.networkSceneID} joins");
            }
        }
    }

    private void OnLeave(NetworkSceneId network_scene_id, bool immediately, Current _)
    {
        if (!NetworkObjects.Exists(networkObject => networkObject.networkSceneID == network_scene_id)) return;
        RemovePeerInfo(network_scene_id);
        GameMgr?.OnNetRemove(network_scene_id, immediately);
    }

    private void OnLeaveList(List<NetworkSceneId>? network_scene_ids, bool immediately, Current current__)
    {
        foreach (var id in network_scene_ids ?? []) OnLeave(id, immediately, current__);
    }

    private void OnUpdateObject(NetObject peer, Current _) { }
}
