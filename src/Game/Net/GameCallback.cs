using ZozivuVIR;

namespace Game;

/// <summary>Watches the connection to the lobby; its loss ends the session.</summary>
public class GameCallback(BaseServer manager) : IConnectionCallback
{
    private readonly BaseServer _manager = manager;

    public virtual void Closed()
    {
        Main.Instance?.ExceptionTransitionScene(1001, true);
        Global.UIManager.ClosePowerSaveMode();
    }

    public virtual void Heartbeat() => _manager.UpdateGameChannelPingTime();
}
