using ZozivuVIR;

namespace Game;

/// <summary>
/// The connection to a channel that a player joins and leaves: the field, or a party's room. They differ in how the channel
/// learns whom to call back.
/// </summary>
public abstract class ChannelServer<TPrx> : BaseServer where TPrx : ObjectPrxHelperBase
{
    private static readonly TimeSpan s_retryDelay = TimeSpan.FromSeconds(1), s_unusedLifetime = TimeSpan.FromSeconds(10);

    protected TPrx? _serverPrx;

    private int _generation;

    /// <summary>Leaves the channel. Its connection is closed later, unless something else uses it.</summary>
    public void Leave()
    {
        _generation++;
        UnsetCallback();
        Unregister();
        if (_serverPrx == null) return;
        var proxy = _serverPrx;
        _serverPrx = null;
        Forget(SendLeave(proxy)).LeaveRunning();
        if (_tcpTransceiver != null) CloseWhenUnused(_tcpTransceiver).LeaveRunning();
        _tcpTransceiver = null;
    }

    /// <summary>Detaches from a connection that was lost.</summary>
    public override void Close()
    {
        _generation++;
        UnsetCallback();
        Unregister();
        if (_serverPrx != null) ClearHooks(_serverPrx);
    }

    protected abstract Task SendLeave(TPrx proxy);

    /// <summary>
    /// Repeats an attempt until it gives a proxy, or time is up. A channel that was reached and refused the player is not asked
    /// again, and a connection that was left, closed or lost meanwhile ends the attempts, as the end of the session in the lobby does.
    /// </summary>
    protected async Task<TPrx?> ConnectRepeatedly(Func<Task<TPrx?>> attempt)
    {
        var (generation, start, session) = (++_generation, Clock.RealTime, Global.NetworkDevice.GetOutGameServerPrx().Value);
        while (Clock.RealTime - start < Global.NetworkDevice.Setting.RepeatTimeout.TotalSeconds)
        {
            try
            {
                var proxy = await attempt();
                if (HasEnded()) return null;
                if (proxy != null) return proxy;
            }
            catch (ChannelRefusedException refusal)
            {
                Log.Error(refusal.Message);
                if (!HasEnded()) Main.Instance?.ExceptionTransitionScene(1002, true);
                return null;
            }
            catch (ConnectLostException)
            {
                // Who watches the connection tells the player.
                return null;
            }
            catch (Exception exception)
            {
                Log.Error(exception.ToString());
            }
            await Task.Delay(s_retryDelay);
            if (HasEnded()) return null;
        }
        return null;

        bool HasEnded() => generation != _generation || Main.HasEnded(session);
    }

    /// <summary>Opens the connection to a channel; false when nobody answers, or when the player has left before somebody did.</summary>
    protected async Task<bool> ReachChannel(Endpoint endpoint)
    {
        var (generation, reaching, connection) = (_generation, Reach(endpoint), _tcpTransceiver);
        if (!await reaching) return false;
        if (generation == _generation) return true;
        CloseWhenUnused(connection!).LeaveRunning();
        return false;
    }

    /// <summary>Asks a channel that was just reached for what the client cannot do without.</summary>
    protected static async Task<TReply> Require<TReply>(TPrx channel, Func<TPrx, ValueTask<TReply>> request, Func<TReply, eSERVER_ERROR> codeOf)
    {
        TReply reply;
        try
        {
            reply = await request(channel);
        }
        catch (Exception exception)
        {
            throw new ChannelRefusedException(exception.ToString());
        }
        if (codeOf(reply) == eSERVER_ERROR.SUCCESS) return reply;
        // A party's room that is lost meanwhile reads like one that refuses with a code of 0.
        throw channel.IsLost ? new ConnectLostException() : new ChannelRefusedException($"The channel answered {codeOf(reply)}.");
    }

    private static async Task Forget(Task request)
    {
        try
        {
            await request;
        }
        catch (Exception)
        {
            // Nobody is left who would care.
        }
    }

    private static async Task CloseWhenUnused(TCPTransceiver connection)
    {
        await Task.Delay(s_unusedLifetime);
        if (!connection.IsDisposed && connection.CallbackCount() == 0) connection.Dispose();
    }
}
