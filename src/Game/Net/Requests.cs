using OutGame;
using UIExtension;
using ZozivuVIR;

namespace Game;

/// <summary>
/// The one way in which features ask a server: the network indicator is on while the request runs, a refusal is told to the
/// player, and the results are applied only after a success. The answer says whether it was one; nothing is ever thrown.
/// </summary>
public static class Requests
{
    private const int PopupWithText = 9900001, OnlyLooking = 1024;

    /// <summary>Asks the channel that the player is in: <c>await Ask(server => server.CancelTrade(uid, kind), reply => Remove(uid));</c></summary>
    /// <param name="quiet">Without the indicator, for what the player did not ask for.</param>
    /// <param name="refused">Gets the answer of a refused request first, and says whether it has told the player.</param>
    /// <param name="onFailure">Runs when there was no answer, or it could not be applied.</param>
    public static Task<bool> Ask<TReply>(
        Func<MultiGame.ServerPrx, ValueTask<TReply>> request, Action<TReply>? apply = null,
        bool quiet = false, Func<TReply, bool>? refused = null, Action? onFailure = null)
        where TReply : Reply<TReply, eSERVER_ERROR>, new() =>
        AskAt(Global.NetworkDevice.GetMultiGameServerPrx().Value, request, apply, quiet, refused, onFailure);

    /// <summary>As <see cref="Ask"/>, for who tells the player of refusals in words of its own; null when there was no answer.</summary>
    public static async Task<TReply?> AskPlainly<TReply>(Func<MultiGame.ServerPrx, ValueTask<TReply>> request, bool quiet = false)
        where TReply : Reply<TReply, eSERVER_ERROR>, new()
    {
        TReply? answer = null;
        await Ask(request, reply => answer = reply, quiet, reply =>
        {
            answer = reply;
            return true;
        });
        return answer;
    }

    /// <inheritdoc cref="Ask"/>
    public static Task<bool> AskLobby<TReply>(
        Func<GameServerPrx, ValueTask<TReply>> request, Action<TReply>? apply = null,
        bool quiet = false, Func<TReply, bool>? refused = null, Action? onFailure = null)
        where TReply : Reply<TReply, eSERVER_ERROR>, new() =>
        AskAt(Global.NetworkDevice.GetOutGameServerPrx().Value, request, apply, quiet, refused, onFailure);

    /// <inheritdoc cref="Ask"/>
    public static Task<bool> AskParty<TReply>(
        Func<WaitingRoomChannel.ServerPrx, ValueTask<TReply>> request, Action<TReply>? apply = null,
        bool quiet = false, Func<TReply, bool>? refused = null, Action? onFailure = null)
        where TReply : Reply<TReply, eSERVER_ERROR>, new() =>
        AskAt(Global.NetworkDevice.GetPartyPrx().Value, request, apply, quiet, refused, onFailure);

    /// <summary>As <see cref="Ask"/>, for a feature with a server of its own.</summary>
    public static async Task<bool> AskAt<TPrx, TReply>(
        TPrx? proxy, Func<TPrx, ValueTask<TReply>> request, Action<TReply>? apply = null,
        bool quiet = false, Func<TReply, bool>? refused = null, Action? onFailure = null)
        where TPrx : ObjectPrxHelperBase where TReply : Reply<TReply, eSERVER_ERROR>, new()
    {
        if (proxy == null)
        {
            onFailure?.Invoke();
            return false;
        }
        using var indicator = quiet ? null : new NetworkCommunicationWidgetHelper(true, null);
        try
        {
            var reply = await request(proxy);
            if (reply.ret__ != eSERVER_ERROR.SUCCESS && Main.Instance.Live() is { IsInExceptionTransitionScene: true })
            {
                // It ended with the connection, and the player reads already why.
                onFailure?.Invoke();
                return false;
            }
            // The connection has just gone, and the player reads in a moment why. Only of a chat's loss he would hear nothing else.
            if (reply.ret__ != eSERVER_ERROR.SUCCESS && proxy is not Chat.IServerPrx && proxy.IsLost) return false;
            if (reply.ret__ != eSERVER_ERROR.SUCCESS && refused?.Invoke(reply) == true) return false;
            if (NetworkException.PacketErrCheck(reply.ret__)) return false;
            apply?.Invoke(reply);
            return true;
        }
        catch (InvalidOperationException) when (proxy.Transceiver == null && Global.Instance.LocalServer)
        {
            // Who only looks around can ask for anything, and most of it nobody is there to answer.
            if (!quiet) Global.UIManager.OpenMsgPopup(PopupWithText, null, null, TextExtension.GetMessageText(OnlyLooking));
            onFailure?.Invoke();
            return false;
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
