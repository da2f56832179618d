using MultiGame;
using OutGame;

namespace Game;

public sealed partial class Main
{
    /// <summary>Goes to a town or field, unless the player is on the way to another scene already.</summary>
    public void RequestJoinWorld(eWorldType type, int zoneID, int WarpGateID, int triggerBoxId)
    {
        if (!Global.IsTransitionScene) _RequestJoinWorld(type, zoneID, WarpGateID, triggerBoxId).LeaveRunning();
    }

    /// <summary>Waits for requests that block the player, then joins. Who gets into no channel is led back to the version check.</summary>
    public async Task _RequestJoinWorld(eWorldType type, int zoneID, int WarpGateID, int triggerBoxId)
    {
        if (!await WaitUntilFree()) return;
        ShowLoadingWidget(type);
        var lobby = Lobby;
        if (await JoinZone(zoneID, WarpGateID, triggerBoxId, prepare: static () => Level.Instance.Live()?.PrepareJoinWorld()) is { } channel)
        {
            if (Note(type, zoneID, -1, channel) is { } area) Load(area);
        }
        else if (!HasEnded(lobby))
        {
            HideLoadingWidget();
            ExceptionTransitionScene(lobby is { Transceiver.IsConnected: false } ? 1001 : 1002, true);
        }
    }

    /// <summary>Waits for requests that block the player; false when what he waited for was the way into another world.</summary>
    public static async Task<bool> WaitUntilFree()
    {
        while (Global.UIManager.IsNetworkCommunicationProgress()) await Task.Yield();
        return !Global.IsTransitionScene;
    }

    /// <summary>Takes the channel that the party's room hands over.</summary>
    public Task<ServerPrx?> RequestDungeonAsync(ServerPrx tempVirtualGameServer) => Enter(tempVirtualGameServer);

    /// <summary>
    /// Asks the lobby for a channel of a dungeon, a match or another battle and connects to it; none when it refuses. The caller then
    /// enters the world.
    /// </summary>
    public async Task<ServerPrx?> RequestMatchAsync(
        eWorldType battleType, bool isQuickMatch, int selectDungeonID, int selectDungeonLevelType, bool invite_join, int warpGateID)
    {
        var channel = await ChannelRequests.RequestMatchAsync(
            battleType, isQuickMatch, selectDungeonID, (short)selectDungeonLevelType, invite_join, warpGateID);
        return channel is null ? null : await Enter(channel);
    }

    /// <summary>A push of the field server: the character has to go to a zone.</summary>
    public void ForceMoveToZone(int zoneId) => MoveToZone(zoneId).LeaveRunning();

    private async Task MoveToZone(int zoneId)
    {
        while (Global.IsTransitionScene) await Task.Yield();
        if (NetworkMgr?.MultiGameProxy is null)
        {
            ExceptionTransitionScene(1001, true);
            return;
        }
        if (OwnPlayer.Current is not { } player) return;
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        try
        {
            if (!player.Battle.IsDeathState) await player.ReturnTownAction(zoneId);
            else if (TBL.WorldMap.Zone.Find(zoneId) is { } zone) GameMgr?.OutgameTransition(true, zone.WorldType, zoneId);
        }
        catch (Exception error)
        {
            Log.Exception(error, $"Moving to zone {zoneId}");
        }
    }

    /// <summary>Who is refused stays where he stands; who has no world, or has left its channel already, has nothing to go back to.</summary>
    private void StayOrGiveUp(GameServerPrx? session)
    {
        if (HasEnded(session)) return;
        HideLoadingWidget();
        if (!Global.IsInGame || Global.NetworkDevice.GetMultiGameServerPrx().Value is null) ExceptionTransitionScene(1002, true);
    }

    /// <summary>It has had its message then, and the player may be far into the next one.</summary>
    internal static bool HasEnded(GameServerPrx? session) => session != Lobby;

    /// <summary>Leaves the present channel for another one.</summary>
    private async Task<ServerPrx?> Enter(ServerPrx channel)
    {
        var session = Lobby;
        Global.NetworkDevice.CloseMultiServerSafe();
        var entered = await Connect(channel);
        if (entered is null) StayOrGiveUp(session);
        return entered;
    }

    /// <summary>
    /// Until the channel has the player, he can press nothing: another way would take it from him again, and he would stand in a world without
    /// his character.
    /// </summary>
    private static async Task<ServerPrx?> Connect(ServerPrx channel)
    {
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        return await Global.NetworkDevice.SetGameChannelRoomPrx(channel, Global.Instance.LocalServer);
    }

    /// <summary>
    /// The way into a channel of a zone. Until the lobby has named one, the player stays where he is; none when he cannot go there.
    /// </summary>
    /// <param name="prepare">Runs before the lobby is asked.</param>
    /// <param name="left">Runs when the present channel has been left.</param>
    private static async Task<ChannelUid?> JoinZone(
        int zoneID, int warpGateID, int triggerBoxId, ChannelUid preferred = default, Action? prepare = null, Action? left = null)
    {
        try
        {
            prepare?.Invoke();
            var (channel, uid) = await ChannelRequests.RequestWorldAsync(zoneID, warpGateID, triggerBoxId, preferred);
            if (channel is null) return null;
            Global.NetworkDevice.CloseMultiServerSafe();
            GameMgr?.FinalizeCharacters();
            left?.Invoke();
            return await Connect(channel) is null ? null : uid;
        }
        catch (Exception error)
        {
            // Nobody awaits the join: the player would wait before the loading screen for ever.
            Log.Exception(error, $"Joining zone {zoneID}");
            return null;
        }
    }
}
