using MultiGame;
using OutGame;
using ZozivuVIR;

namespace Game;

/// <summary>
/// The one way in which features ask a server: the network indicator is on while the request runs, a refusal is told to the
/// player, and the results are applied only after a success. The answer says whether it was one.
/// </summary>
public static class Requests
{
    /// <summary>Asks the channel that the player is in: <c>await Ask(server => server.CancelTrade(uid, kind), reply => Remove(uid));</c></summary>
    public static Task<bool> Ask<TReply>(Func<MultiGame.ServerPrx, ValueTask<TReply>> request, Action<TReply>? apply = null)
        where TReply : Reply<TReply, eSERVER_ERROR>, new() => Run(Global.NetworkDevice.GetMultiGameServerPrx().Value, request, apply);

    /// <param name="tellIgnored">Tells the player also of the failure that is none of his business elsewhere.</param>
    /// <param name="onFailure">Runs when there was no answer, or it could not be applied.</param>
    public static Task<bool> AskLobby<TReply>(
        Func<GameServerPrx, ValueTask<TReply>> request, Action<TReply>? apply = null, bool tellIgnored = false, Action? onFailure = null)
        where TReply : Reply<TReply, eSERVER_ERROR>, new() =>
        Run(Global.NetworkDevice.GetOutGameServerPrx().Value, request, apply, tellIgnored, onFailure);

    public static Task<bool> AskParty<TReply>(Func<WaitingRoomChannel.ServerPrx, ValueTask<TReply>> request, Action<TReply>? apply = null)
        where TReply : Reply<TReply, eSERVER_ERROR>, new() => Run(Global.NetworkDevice.GetPartyPrx().Value, request, apply);

    private static async Task<bool> Run<TPrx, TReply>(
        TPrx? proxy, Func<TPrx, ValueTask<TReply>> request, Action<TReply>? apply, bool tellIgnored = false, Action? onFailure = null)
        where TPrx : ObjectPrxHelperBase where TReply : Reply<TReply, eSERVER_ERROR>, new()
    {
        if (proxy == null) return false;
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        try
        {
            var reply = await request(proxy);
            if (tellIgnored ? NetworkException.PacketErrCheck(null, reply.ret__) : NetworkException.PacketErrCheck(reply.ret__)) return false;
            apply?.Invoke(reply);
            return true;
        }
        catch (Exception exception)
        {
            // The connection's own end is told elsewhere.
            NetworkException.PacketErrCheck(exception, eSERVER_ERROR.SUCCESS);
            onFailure?.Invoke();
            return false;
        }
    }
}
