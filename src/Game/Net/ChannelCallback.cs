using ZozivuVIR;

namespace Game;

/// <summary>Watches the connection to a channel; its loss ends the play.</summary>
public abstract class ChannelCallback(BaseServer? manager) : IConnectionCallback
{
    private readonly BaseServer? _manager = manager;

    public virtual void Closed()
    {
        _manager?.Close();
        Main.Instance?.ExceptionTransitionScene(1001, true);
    }

    public virtual void Heartbeat() => _manager?.UpdateGameChannelPingTime();
}
