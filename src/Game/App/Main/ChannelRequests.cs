using MultiGame;
using ZozivuVIR;

namespace Game;

/// <summary>Asks the lobby for channels. How the player gets there is the business of <see cref="Main"/>.</summary>
internal static class ChannelRequests
{
    /// <summary>Asks for a channel of a zone; none when the lobby refuses, which the player is told.</summary>
    public static async Task<(ServerPrx? Channel, ChannelUid Uid)> RequestWorldAsync(int ZoneID, int WarpGateID, int triggerBoxId, ChannelUid preferChannelUid)
    {
        if (Global.NetworkDevice.GetOutGameServerPrx().Value is null or { Transceiver.IsConnected: false })
        {
            GiveUp(1001);
            return default;
        }
        (ServerPrx?, ChannelUid) channel = default;
        var isOpen = await Requests.AskLobby(
            lobby => lobby.JoinZoneChannelAsync(ZoneID, WarpGateID, triggerBoxId, Position.MinValue, preferChannelUid),
            reply =>
            {
                channel = (reply.outClientPrx, reply.out_channelUid);
                Global.DataManager.MergeRecentZone(reply.outRecentPlayZone);
            },
            onFailure: static () => GiveUp(1002));
        return isOpen ? channel : default;
    }

    /// <summary>
    /// Asks for a channel of a battle; none when the lobby refuses, which the player is told, and for worlds that are not entered this
    /// way.
    /// </summary>
    public static Task<ServerPrx?> RequestMatchAsync(
        eWorldType battleType, bool isQuickMatch, int selectDungeonID, short selectDungeonLevelType, bool invite_join, int warpGateID)
    {
        Global.GameManager.IngameSetting.WorldTypeArg = isQuickMatch ? 0 : 1;
        return WorldKinds.Of(battleType).Request(new(selectDungeonID, selectDungeonLevelType, isQuickMatch, warpGateID));
    }

    /// <summary>Asks for a channel and takes it out of the answer.</summary>
    /// <param name="tellIgnored">The player hears of refusals, too, that are not told otherwise.</param>
    public static async Task<ServerPrx?> Match<TReply>(
        Func<OutGame.GameServerPrx, ValueTask<TReply>> request, Func<TReply, ServerPrx> take, bool tellIgnored = true)
        where TReply : Reply<TReply, eSERVER_ERROR>, new()
    {
        ServerPrx? channel = null;
        await Requests.AskLobby(
            request, reply => channel = take(reply), refused: tellIgnored ? static reply => NetworkException.PacketErrCheck(null, reply.ret__) : null);
        return channel;
    }

    /// <summary>For who cannot go there alone.</summary>
    public static Task<ServerPrx?> NoMatch(eWorldType battleType)
    {
        Log.Error($"The lobby opens no channel of {battleType} for a single player.");
        return Task.FromResult<ServerPrx?>(null);
    }

    private static void GiveUp(int message) => Main.Instance.Live()?.ExceptionTransitionScene(message, true);
}
