using MultiGame;

namespace Game;

/// <summary>Hears the servers for one scene and asks them for other worlds.</summary>
public partial class BaseNetworkManager : Component
{
    /// <summary>The channel, or none.</summary>
    public ServerPrx? MultiGameProxy => null;

    /// <summary>What the channel announced, in its order.</summary>
    public List<NetObject> NetworkObjects { get; } = [];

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

    /// <summary>Begins the list of players anew with the own one.</summary>
    public void SetMyPlayerInfo() => Unbuilt.Tell();

    /// <summary>Tells the channel that the scene stands.</summary>
    public Task SendLoadingProgressComplete(float progress)
    {
        Unbuilt.Tell();
        return Task.CompletedTask;
    }
}
