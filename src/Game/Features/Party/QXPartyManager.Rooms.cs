using Channel;
using WaitingRoomChannel;
using ZozivuVIR;

namespace Game;

// How one gets into a room, and out of it.
public sealed partial class QXPartyManager
{
    private const int ConnectionLost = 1001;

    private static NetworkDevice Network => Global.NetworkDevice;

    private static PartyServer? Server => Network.GetPartyServer().Value;

    /// <summary>Opens a room in which a party gathers; false when that is refused.</summary>
    public async Task<bool> RequestCreatePartyAsync(eWorldType world_type, eWaitingRoomMode partyMode, int tblIDX, short level)
    {
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        ServerPrx? room = null;
        return await Requests.AskLobby(lobby => lobby.CreateWaitingRoomChannelAsync(partyMode, world_type, tblIDX, level), reply => room = reply.out_channel_prx)
            && await Enter(room!, world_type) is not null;
    }

    /// <summary>Enters a room; none when that is refused.</summary>
    public async Task<ServerPrx?> RequestJoinPartyAsync(ChannelUid channelIndex, eWorldType world_type)
    {
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        ServerPrx? room = null;
        if (!await Requests.AskLobby(lobby => lobby.JoinWaitingRoomChannelAsync(channelIndex), reply => room = reply.out_channel_prx)) return null;
        return await Enter(room!, world_type);
    }

    /// <summary>Goes back to the room of the party that the player has gone out with.</summary>
    public void SetRejoinParty(WaitingRoomChannelBase party_info, ServerPrx server_prx) => Rejoin(party_info, server_prx).LeaveRunning();

    /// <summary>Enters a room and shows it.</summary>
    /// <param name="calledFor">The room as it was when its party called. By now it may head for another dungeon.</param>
    public async Task JoinLobby(WaitingRoomChannelBase calledFor)
    {
        if (await RequestJoinPartyAsync(calledFor.channelUid, calledFor.world_type) is null) return;
        // The player may still look at another room, whose screen shows only what it was opened on.
        Global.UIManager.MoveTopUI();
        OpenLobby(calledFor.world_type);
        await FetchMembers(quiet: true);
        TellWhereTo(calledFor, State.Info);
    }

    /// <summary>Opens the lobby of a kind of world on the party's room.</summary>
    public void OpenLobby(eWorldType world) => WorldKinds.Of(world).OpenRoom();

    /// <summary>Leaves the room; harmless outside of one.</summary>
    public void RequestPartyLeave()
    {
        UnRegisterCallback();
        Server?.Leave();
        (State.Info, State.IsSettingOut) = (null, false);
    }

    /// <summary>Leaves the room with the screen that shows it, unless the party goes out to play or the player has gone to another room.</summary>
    internal void OnLobbyClosed()
    {
        if (!State.IsSettingOut && Lobby is null) RequestPartyLeave();
    }

    /// <summary>Makes empty places for a new room.</summary>
    public void Init(eWorldType world_type)
    {
        State.Me = null;
        State.Slots = [.. Enumerable.Range(0, PlacesOf(world_type)).Select(static _ => new PartySlot())];
        State.Invited.Clear();
    }

    /// <summary>Hears the room.</summary>
    public void InitEvent()
    {
        if (Server is not { RequestCallBack: { } room } server) return;
        Pushes.Hear(true, ref room.OnNoneNotifyNetworkClosed_Callback__, OnNoneNotifyNetworkClosed);
        Hear(room, true);
        Global.ChatManager.SetPartyServerPrx(server);
    }

    /// <summary>The room's closing is heard until the end, so that nobody takes it for a lost connection.</summary>
    internal void UnRegisterCallback()
    {
        if (Server is not { RequestCallBack: { } room } server) return;
        Hear(room, false);
        Global.ChatManager.ReleasePartyServerPrx(server);
    }

    /// <summary>Whoever is in a room is nowhere else.</summary>
    private async Task<ServerPrx?> Enter(ServerPrx room, eWorldType world)
    {
        RequestPartyLeave();
        Network.CloseMultiServerSafe();
        Global.ObjectManager.AllDestroy();
        var entered = await Reach(room);
        if (entered is null) return null;
        Init(world);
        InitEvent();
        return entered;
    }

    /// <summary>Whoever does not get there has no world left to stay in, and begins anew.</summary>
    private static async Task<ServerPrx?> Reach(ServerPrx room)
    {
        var session = Network.GetOutGameServerPrx().Value;
        var entered = await Network.SetPartyPrx(room);
        if (entered is null && !Main.HasEnded(session)) Main.Instance.Live()?.ExceptionTransitionScene(ConnectionLost, true);
        return entered;
    }

    private async Task Rejoin(WaitingRoomChannelBase party, ServerPrx room)
    {
        using (new NetworkCommunicationWidgetHelper(true, null))
        {
            Log.Info($"SetRejoinParty {party.channelUid} {room}");
            State.Info = party;
            if (await Reach(room) is null) return;
            Init(party.world_type);
            InitEvent();
        }
        // The result and the gauges ask who is in the party.
        await FetchMembers(quiet: true);
    }
}
