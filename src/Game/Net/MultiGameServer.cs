using MultiGame;
using ZozivuVIR;

namespace Game;

/// <summary>The connection to the channel of the world that the player is in.</summary>
public partial class MultiGameServer : ChannelServer<ServerPrx>
{
    private ClientCallbackOverride_? _requestCallBack;

    /// <summary>The channel, or none.</summary>
    public Const<ServerPrx?> GameServerPrx => new(_serverPrx);

    /// <summary>Hears what the channel tells; each channel has a new one.</summary>
    public ClientCallbackOverride_? RequestCallBack => _requestCallBack;

    /// <summary>What requests pass to the channel so that it can call back.</summary>
    public ClientCallbackPrx? ClientCallbackPrx => _clientCallbackPrx as ClientCallbackPrx ?? ClientCallbackPrxHelper.Cast(_clientCallbackPrx);

    /// <summary>The own character as the channel sees it.</summary>
    public NetPlayer? MyPeerInfo { get; set; }

    /// <summary>Connects to a channel; none when that fails. Leave the channel before.</summary>
    public Task<ServerPrx?> SetGameChannelRoomPrx(ServerPrx prx, bool localServer) => ConnectRepeatedly(() => _SetGameChannelRoomPrx(prx, localServer));

    public override void Close()
    {
        base.Close();
        Level.Instance.Live()?.GetGameMgr<BattleGameManager>().Live()?.GameEnd();
    }

    protected override async Task SendLeave(ServerPrx proxy) => await proxy.LeaveAsync();

    private async Task<ServerPrx?> _SetGameChannelRoomPrx(ServerPrx prx, bool localServer)
    {
        UnsetCallback();
        var servant = new ClientCallbackOverride_();
        if (localServer)
        {
            _tcpTransceiver = null;
            if (prx is LocalMultiGameServerPrx offline) offline.ClientCallback = servant;
        }
        else
        {
            if (!await ReachChannel(prx.Endpoint)) return null;
            prx = ServerPrxHelper.Cast(_tcpTransceiver!.CreateProxy(prx.Endpoint))!;
            Register(servant);
        }
        ClearHooks(prx);
        (_serverPrx, _requestCallBack) = (prx, servant);
        if (_tcpTransceiver != null) _tcpTransceiver.SetCallback(_connectionCallBack = new MultiGameCallback(this));
        MyPeerInfo = (await Require(prx, static channel => channel.GetMyNetPlayer(), static reply => reply.ret__)).outMyNetPlayer;
        return prx;
    }
}
