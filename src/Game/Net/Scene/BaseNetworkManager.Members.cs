using System.Numerics;
using MultiGame;

namespace Game;

public partial class BaseNetworkManager
{
    /// <summary>Asks the lobby for a channel of a zone; none when it refuses, which the player is told.</summary>
    public Task<(ServerPrx?, ChannelUid)> RequestWorldAsync(
        int ZoneID, int WarpGateID, int triggerBoxId, ChannelUid preferChannelUid, bool isShowLoading)
    {
        Unbuilt.Tell();
        return Task.FromResult<(ServerPrx?, ChannelUid)>(default);
    }

    /// <summary>Asks the lobby for a channel of a battle; none when it refuses, which the player is told.</summary>
    public Task<ServerPrx?> RequestMatchAsync(
        eWorldType battleType, bool isQuickMatch, int selectDungeonID, short selectDungeonLevelType, bool invite_join, int warpGateID)
    {
        Unbuilt.Tell();
        return Task.FromResult<ServerPrx?>(null);
    }

    /// <summary>Tells the channel that the scene stands.</summary>
    public Task SendLoadingProgressComplete(float progress) => ImplSendLoadingProgressComplete(progress);

    /// <summary>Tells the channel that the scene stands, and takes over what is in it.</summary>
    public Task ImplSendLoadingProgressComplete(float progress)
    {
        Unbuilt.Tell();
        return Task.CompletedTask;
    }

    /// <summary>Begins the list of players anew with the own one.</summary>
    public void SetMyPlayerInfo() => Unbuilt.Tell();

    public void SetPeers(List<NetObject>? networkObjects) => Unbuilt.Tell();

    public void ResetPeers() => Unbuilt.Tell();

    public NetCharacter? GetPeer(int network_scene_id) => null;

    public void UpdatePeerInfo(NetObject networkObject) => Unbuilt.Tell();

    public void RemovePeerInfo(int network_scene_id) => Unbuilt.Tell();

    /// <summary>Tells the others which animation a character of this client has begun.</summary>
    public void SendAnimState(Commander c, int stateHash, float normalizedTime, Vector3 position, float radY) => Unbuilt.Tell();

    /// <summary>Uses the skill of the player's guardian.</summary>
    public Task SendPlayerGuardianUseActive(Commander commander)
    {
        Unbuilt.Tell();
        return Task.CompletedTask;
    }

    private void Subscribe() => Unbuilt.Tell();

    private void Unsubscribe() => Unbuilt.Tell();
}
