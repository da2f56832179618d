using OutGame;
using ZozivuVIR;

namespace Game;

// One attempt to sign in: the region's server list, the router, and the lobby that it names.
public partial class OutGameServer
{
    private const string ChannelServer = "ChannelServer";

    /// <summary>The servers know phones alone.</summary>
    internal const int AndroidPlatform = 11;

    /// <summary>The address from which others see this machine, if the service that admits players has told it.</summary>
    private static string PublicAddress => Global.AppVerifying.CheckIPResponseDto?.ip ?? "";

    private async Task<GameServerPrx?> _GetOutGameServerPrx2(bool LocalServer, int generation)
    {
        UnsetCallback();
        var servant = new OutGameClientCallbackNotify();
        RouterPrx router;
        if (LocalServer)
        {
            _tcpTransceiver = null;
            router = new LocalRouterPrx(servant);
        }
        else
        {
            if (await ChooseServer(generation) is not { } endpoint) return null;
            if (PublicAddress.Length > 0) _adapter!.SetLocalHost(PublicAddress);
            if (!await ReachServer(endpoint) || generation != _generation) return null;
            router = RouterPrxHelper.Cast(_tcpTransceiver!.CreateProxy(endpoint))!;
            ClearHooks(router);
            _tcpTransceiver.SetCallback(_connectionCallBack = new GameCallback(this));
        }
        _requestCallBack = servant;
        var callback = ClientCallbackPrxHelper.Cast(Register(servant))!;

        var sent = Clock.RealTime;
        var reply = await router.RequestOutGameServer(AuthInfo!, callback, AndroidPlatform, Global.DataManager.Language.ToString(), Device.AppId,
            Device.AppVersion, Device.AppBuild, PublicAddress);
        // A lost call reads like a refusal with a code of 0; only the router itself can send the player back to the sign-in.
        if (_tcpTransceiver is { IsConnected: false } || generation != _generation || !Accept(reply)) return null;
        NationalCode = reply.outNationalCode;
        NetworkDevice.SetNow(reply.outNow + TimeSpan.FromSeconds(Math.Max(0, Clock.RealTime - sent) / 2));
        return LocalServer ? reply.outGameSession : await OpenLobby(reply.outGameSession);
    }

    /// <summary>The freest server of the region; among equals, any.</summary>
    private async Task<Endpoint?> ChooseServer(int generation)
    {
        var servers = await Global.LoginManager.GetGameServerListAsync(_region!.server_list_url ?? "", NetworkDevice.Now);
        if (generation != _generation || servers == null) return null;
        var chosen = servers.Where(server => server.role == ChannelServer && server.region_index == _region.region_index)
            .OrderByDescending(server => server.status).ThenBy(_ => Dice.Range(0, 100)).FirstOrDefault();
        if (chosen == null) return null;
        var host = string.IsNullOrEmpty(chosen.external_host) ? chosen.host : chosen.external_host;
        return new Endpoint(chosen.servant_id, host ?? "", chosen.host_ipv6 ?? "", chosen.port, chosen.key);
    }

    private async Task<bool> ReachServer(Endpoint endpoint)
    {
        try
        {
            return await Reach(endpoint);
        }
        catch (Exception exception)
        {
            Log.Error($"host:{endpoint.IP} port:{endpoint.Port} {exception.Message}");
            return false;
        }
    }

    private static bool Accept(RouterPrx.TwowayResponseObject_RequestOutGameServer__ reply)
    {
        if (reply.ret__ == eSERVER_ERROR.FAILURE) return false;
        if (reply.outAuthErrorCodeIndex >= 0 || reply.ret__ == eSERVER_ERROR.FAILURE_SIGNIN_RE_TRY)
        {
            Global.FirebaseManager.SetAccountResult(eAuthResult.NeedReSignIn);
            return false;
        }
        if (reply.ret__ == eSERVER_ERROR.FAILURE_SIGNIN_AUTH_TIME)
        {
            Global.FirebaseManager.SetAccountResult(eAuthResult.Fail_AuthTime);
            Main.Instance?.SetShowExceptionTransitionScenePopup();
            return false;
        }
        return reply.ret__ == eSERVER_ERROR.SUCCESS ? true : throw new ErrorCodeException(reply.ret__);
    }

    /// <summary>Connects to the lobby. Watching moves with it when it has another address than the router.</summary>
    private async Task<GameServerPrx?> OpenLobby(GameServerPrx session)
    {
        var router = _tcpTransceiver;
        if (!await ReachServer(session.Endpoint)) return null;
        if (_tcpTransceiver != router)
        {
            router!.UnsetCallback(_connectionCallBack!);
            _tcpTransceiver!.SetCallback(_connectionCallBack!);
        }
        var lobby = GameServerPrxHelper.Cast(_tcpTransceiver!.CreateProxy(session.Endpoint))!;
        ClearHooks(lobby);
        return lobby;
    }
}
