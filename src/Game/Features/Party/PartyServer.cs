/*
 * Connects to the room where a party gathers and takes the player from there into the game.
 * SetPartyChannelRoomPrx runs _SetGameChannelRoomPrx through ConnectRepeatedly, and each attempt
 * that reaches the endpoint makes a new callback object. Handlers hooked to an earlier
 * RequestCallBack therefore hear nothing of the new room and have to be attached again after the
 * connection.
 */
using MultiGame;
using WaitingRoomChannel;
using ZozivuVIR;

namespace Game;

/// <summary>The connection to the room in which the player's party gathers.</summary>
public partial class PartyServer : ChannelServer<WaitingRoomChannel.ServerPrx>
{
    private WaitingRoomChannel.ClientCallbackOverride_? _requestCallBack;

    /// <summary>The room, or none.</summary>
    public Const<WaitingRoomChannel.ServerPrx?> ServerPrx => new(_serverPrx);

    /// <summary>Hears what the room tells; each room has a new one.</summary>
    public WaitingRoomChannel.ClientCallbackOverride_? RequestCallBack => _requestCallBack;

    public NetCharacter? MyPeerInfo { get; set; }

    /// <summary>Connects to a room; none when that fails.</summary>
    public Task<WaitingRoomChannel.ServerPrx?> SetPartyChannelRoomPrx(WaitingRoomChannel.ServerPrx prx) => ConnectRepeatedly(() => _SetGameChannelRoomPrx(prx));

    /// <summary>Moves the player from the room into the game that the party begins.</summary>
    public void OnCreateGameRoom(WaitingRoomChannelBase? party_channel_info, long out_room_index, MultiGame.ServerPrx out_client_prx) => EnterGame(party_channel_info, out_room_index, out_client_prx).LeaveRunning();

    /// <summary>
    /// The room is left last, once the dungeon has answered and the transition has begun. A null
    /// answer is thrown as an exception so that it ends in the same log entry as other failures,
    /// and Leave is then not reached.
    /// </summary>
    private async Task EnterGame(WaitingRoomChannelBase? party_channel_info, long out_room_index, MultiGame.ServerPrx out_client_prx)
    {
        if (party_channel_info == null) return;
        try
        {
            if (await Main.Instance.RequestDungeonAsync(out_client_prx) == null) throw new InvalidOperationException("prx == null");
            Main.Instance.OnTransitionIngameBattleScene(party_channel_info.world_type, party_channel_info.tblIDX, party_channel_info.level, 0);
            Leave();
        }
        catch (Exception exception)
        {
            Log.Error(exception.ToString());
        }
    }

    protected override async Task SendLeave(WaitingRoomChannel.ServerPrx proxy) => await proxy.LeaveAsync();

    private async Task<WaitingRoomChannel.ServerPrx?> _SetGameChannelRoomPrx(WaitingRoomChannel.ServerPrx prx)
    {
        UnsetCallback();
        // The lines below use _tcpTransceiver without a null check, so they have to stay behind
        // this step.
        if (!await ReachChannel(prx.Endpoint)) return null;
        var room = WaitingRoomChannel.ServerPrxHelper.Cast(_tcpTransceiver!.CreateProxy(prx.Endpoint))!;
        ClearHooks(room);
        _requestCallBack = new WaitingRoomChannel.ClientCallbackOverride_();
        _tcpTransceiver.SetCallback(_connectionCallBack = new PartyCallback(this));
        var servant = WaitingRoomChannel.ClientCallbackPrxHelper.Cast(Register(_requestCallBack))!;
        await Require(room, channel => channel.RegistClientCallbackAsync(servant), static reply => reply.ret__);
        // Set last, so that a registration that throws does not put this room into ServerPrx.
        return _serverPrx = room;
    }
}
