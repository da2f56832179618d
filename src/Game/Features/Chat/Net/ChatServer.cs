/*
 * Opens a chat channel, offline or over the network, and registers a ChatCallback there so that
 * its lines reach the manager. Connect hands Attempt to ConnectRepeatedly, and a null from Attempt
 * means that this try failed. Attempt stores the proxy in _serverPrx last, so a channel that was
 * not reached or that refused the callback is not put into Channel.
 */
using Chat;
using ZozivuVIR;

namespace Game;

/// <summary>The connection to one chat channel.</summary>
public sealed class ChatServer(ChatManager manager, eChatType kind) : ChannelServer<IServerPrx>
{
    /// <summary>The channel, or none.</summary>
    public IServerPrx? Channel => _serverPrx;

    /// <summary>Connects to a channel; none when that fails.</summary>
    public Task<IServerPrx?> Connect(IServerPrx prx, bool localServer) => ConnectRepeatedly(() => Attempt(prx, localServer));

    protected override async Task SendLeave(IServerPrx proxy) => await proxy.LeaveAsync();

    private async Task<IServerPrx?> Attempt(IServerPrx prx, bool localServer)
    {
        UnsetCallback();
        var servant = new ChatCallback(manager);
        if (localServer)
        {
            // Offline there is no endpoint to reach; the servant is put straight onto the proxy,
            // and the registration below still runs.
            if (prx is LocalChatPrx offline) offline.Callback = servant;
        }
        else
        {
            if (!await Reach(prx.Endpoint)) return null;
            // The proxy that was given serves for its endpoint; the one used from here on is made
            // by the transceiver, which is why Reach has to succeed first.
            prx = IServerPrxHelper.Cast(_tcpTransceiver!.CreateProxy(prx.Endpoint))!;
            _tcpTransceiver.SetCallback(_connectionCallBack = Watch());
        }
        ClearHooks(prx);
        // Who is refused would hear nothing, and may try again.
        if ((await prx.RegistClientCallbackAsync(IClientCallbackPrxHelper.Cast(Register(servant))!)).ret__ != eSERVER_ERROR.SUCCESS) return null;
        return _serverPrx = prx;
    }

    private IConnectionCallback Watch() => kind switch
    {
        eChatType.Public => new PublicChatConnectionCallback(manager),
        eChatType.Invite => new InviteChatConnectionCallback(manager),
        _ => new GuildChatConnectionCallback(manager),
    };
}
