using OutGame;
using ZozivuVIR;

namespace Game;

/// <summary>The connection to the lobby: signs the player in and keeps the session.</summary>
public partial class OutGameServer : BaseServer
{
    private static readonly TimeSpan s_retryDelay = TimeSpan.FromSeconds(1), s_connectLimit = TimeSpan.FromSeconds(30);

    private readonly TimeSpan HeartBeatTimeout = TimeSpan.FromSeconds(600);

    private GameServerPrx? _gameServerPrx;
    private Region? _region;
    private ClientCallbackOverride_? _requestCallBack;
    private TaskCompletionSource<GameServerPrx?>? _attempt;
    private int _generation;

    public int NationalCode { get; private set; }

    public AuthBase? AuthInfo { get; private set; }

    /// <summary>The lobby is full and the player waits for a place.</summary>
    public bool IsConnectionWaiting { get; set; }

    /// <summary>Hears what the lobby tells.</summary>
    public ClientCallbackOverride_? RequestCallBack => _requestCallBack;

    public Const<GameServerPrx?> GetOutGameServerPrx() => new(_gameServerPrx);

    /// <summary>Signs in to the lobby of a region; none when that fails, which the player is told. Ends an earlier attempt.</summary>
    public async Task<GameServerPrx?> Connect(Region region, AuthBase authInfo, bool LocalServer)
    {
        _attempt?.TrySetResult(null);
        var attempt = _attempt = new TaskCompletionSource<GameServerPrx?>();
        _heartBeatTime = DateTime.MaxValue;
        (_region, AuthInfo) = (region, authInfo);
        // Whoever closes the connection does not have to wait for a server that does not answer.
        return await await Task.WhenAny(_GetOutGameServerPrx(Global.NetworkDevice.Setting.RepeatTimeout, LocalServer), attempt.Task);
    }

    /// <summary>Gives a session up that has shown no life for too long.</summary>
    public void Update()
    {
        if (_gameServerPrx == null || _heartBeatTime == DateTime.MaxValue || NetworkDevice.Now - _heartBeatTime < HeartBeatTimeout) return;
        Main.Instance?.ExceptionTransitionScene(1001, true);
    }

    public override void Close()
    {
        _generation++;
        _attempt?.TrySetResult(null);
        _heartBeatTime = DateTime.MaxValue;
        IsConnectionWaiting = false;
        if (_gameServerPrx != null) ClearHooks(_gameServerPrx);
        Unregister();
        var connection = _tcpTransceiver;
        UnsetCallback();
        connection?.Dispose();
        (_gameServerPrx, _tcpTransceiver) = (null, null);
    }

    /// <summary>Attempts without end while the player waits for a place, else until the time is up.</summary>
    private async Task<GameServerPrx?> _GetOutGameServerPrx(TimeSpan RepeatTimeout, bool LocalServer)
    {
        var (generation, start) = (++_generation, Clock.RealTime);
        IsConnectionWaiting = false;
        _heartBeatTime = NetworkDevice.Now + s_connectLimit;
        while (IsConnectionWaiting || Clock.RealTime - start < RepeatTimeout.TotalSeconds)
        {
            try
            {
                var proxy = await _GetOutGameServerPrx2(LocalServer, generation);
                if (generation != _generation) return null;
                if (proxy != null) return _gameServerPrx = proxy;
                if (Global.FirebaseManager.authResult != eAuthResult.None) return null;
            }
            catch (ErrorCodeException refusal)
            {
                if (generation == _generation) Refuse(refusal.ErrorCode);
                return null;
            }
            catch (Exception exception)
            {
                Log.Error(exception.Message);
            }
            await Task.Delay(s_retryDelay);
            if (generation != _generation) return null;
        }
        return null;
    }

    private static void Refuse(eSERVER_ERROR code)
    {
        if (code == eSERVER_ERROR.DUPLICATE_CONNECT)
        {
            Main.Instance?.ExceptionTransitionScene(1015, true);
            return;
        }
        Global.UIManager.OpenMsgPopup((int)code, static () =>
        {
            Global.UIManager.CloseAllMsgPopups(true);
            Main.Instance?.OnChangeScene(EUIScene.AppVerifying);
        });
    }
}
