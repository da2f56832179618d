using MultiGame;
using TBL.DungeonTable;
using TBL.PveDailyDungeon;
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
        return battleType switch
        {
            eWorldType.Guild => Match(lobby => lobby.JoinGuildChannelAsync(selectDungeonID, warpGateID), reply =>
            {
                Global.DataManager.MergeRecentZone(reply.outRecentPlayZone);
                return reply.outClientPrx;
            }),
            eWorldType.Dungeon => MatchDungeon(isQuickMatch, selectDungeonID, selectDungeonLevelType),
            eWorldType.PVPHonor => Match(lobby => lobby.JoinQuickMatchingPVPChannelAsync(ePVPType.Honor), reply =>
            {
                Global.GameManager.IngameSetting.IngameID = reply.out_scene_path_id;
                return reply.out_client_prx;
            }),
            eWorldType.ChallengeTower => Match(lobby => lobby.CreateChallengeTowerChannelAsync(), reply =>
            {
                Global.DataManager.GameDataTable = reply.out_pc_tables;
                return reply.out_client_prx;
            }),
            eWorldType.Velmarch => Match(lobby => lobby.CreateVelmarchChannelAsync((short)selectDungeonID), reply =>
            {
                Global.DataManager.GameDataTable = reply.out_pc_tables;
                return reply.out_client_prx;
            }),
            eWorldType.DailyDungeon when Array.Find(DungeonPlayInfo.Array_, play => play.ID == selectDungeonID) is { } play =>
                Match(lobby => lobby.CreateDailyDungeonChannelAsync(play.DailyDungeonType, selectDungeonID), reply =>
                {
                    Global.DataManager.GameDataTable = reply.outPcTables;
                    return reply.outClientPrx;
                }),
            eWorldType.Preview => Match(lobby => lobby.CreatePreviewChannelAsync(), reply => reply.outClientPrx, tellIgnored: false),
            eWorldType.BattleTest => Match(lobby => lobby.CreateBattleTestChannelAsync(), reply => reply.out_client_prx),
            eWorldType.RVR => Match(lobby => lobby.JoinQuickMatchingBattleFieldChannelAsync(), reply => reply.out_client_prx, tellIgnored: false),
            eWorldType.GuardianRun => Match(lobby => lobby.JoinGuardianRunChannel(0), reply => reply.outClientPrx),
            _ => NoMatch(battleType),
        };
    }

    private static Task<ServerPrx?> MatchDungeon(bool isQuickMatch, int id, short level)
    {
        if (DungeonInfo.Map_.GetValueOrDefault(id) is { IsStoryMode: true })
            return Match(lobby => lobby.CreateStoryDungeonChannel(id, level), reply => reply.out_client_prx, tellIgnored: false);
        return isQuickMatch
            ? Match(lobby => lobby.CreateSingleDungeonChannel(id), reply => reply.out_client_prx, tellIgnored: false)
            : NoMatch(eWorldType.Dungeon);
    }

    private static async Task<ServerPrx?> Match<TReply>(
        Func<OutGame.GameServerPrx, ValueTask<TReply>> request, Func<TReply, ServerPrx> take, bool tellIgnored = true)
        where TReply : Reply<TReply, eSERVER_ERROR>, new()
    {
        ServerPrx? channel = null;
        await Requests.AskLobby(
            request, reply => channel = take(reply), refused: tellIgnored ? static reply => NetworkException.PacketErrCheck(null, reply.ret__) : null);
        return channel;
    }

    private static Task<ServerPrx?> NoMatch(eWorldType battleType)
    {
        Log.Error($"The lobby opens no channel of {battleType} for a single player.");
        return Task.FromResult<ServerPrx?>(null);
    }

    private static void GiveUp(int message) => Main.Instance.Live()?.ExceptionTransitionScene(message, true);
}
