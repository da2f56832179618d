using System.Net;

namespace ZozivuVIR;

/// <summary>
/// A connection to a peer. Any thread puts messages into its queue; the communicator's send thread writes what has gathered.
/// What arrives is read on the thread that received it and handed to the main thread in the order of its arrival.
/// </summary>
public abstract partial class Transceiver(ObjectAdapter adapter) : IDisposable
{
    private readonly List<IConnectionCallback> _observers = [];
    private long _lastHeard;
    private bool _isLossReported;

    /// <summary>The address that the connection stands for.</summary>
    public Endpoint Endpoint { get; protected set; }

    /// <summary>The peer's address as the socket sees it.</summary>
    public IPEndPoint RemoteEndPoint { get; protected set; } = new(IPAddress.None, 0);

    public ObjectAdapter Adapter => adapter;

    public SocketConnectionType SocketConnectionType { get; protected init; }

    /// <summary>How long ago the peer last showed that it is alive.</summary>
    public TimeSpan SilentFor => TimeSpan.FromMilliseconds(Environment.TickCount64 - _lastHeard);

    /// <summary>Messages may be queued.</summary>
    public bool IsConnected { get; protected set; }

    /// <summary>Both sides have introduced themselves, and messages may arrive.</summary>
    public bool IsHandshake { get; protected set; }

    public bool IsDisposed => _isClosed;

    public Logger Log { get; protected init; } = adapter.Log;

    /// <summary>A proxy over this connection.</summary>
    public abstract ObjectPrxHelperBase CreateProxy(Endpoint endpoint);

    /// <summary>Adds an observer; one that comes after the end is told so at once.</summary>
    public void SetCallback(IConnectionCallback callback)
    {
        lock (_observers)
        {
            if (IsDisposed) GameThreadJobWorker.AddClosedJob(callback);
            else _observers.Add(callback);
        }
    }

    public void UnsetCallback(IConnectionCallback callback)
    {
        lock (_observers) _observers.Remove(callback);
    }

    public int CallbackCount()
    {
        lock (_observers) return _observers.Count;
    }

    /// <summary>Closes the connection for good: ends every call that waits on it and tells its observers.</summary>
    public void Dispose()
    {
        if (!Close(out var waiting)) return;
        IsConnected = false;
        Disconnect();
        foreach (var call in waiting) call.Fail(new ConnectLostException());
        lock (_observers)
        {
            for (var i = _observers.Count - 1; i >= 0; i--) GameThreadJobWorker.AddClosedJob(_observers[i]);
            _observers.Clear();
        }
    }

    public override string ToString() => Endpoint.ToString();

    /// <summary>Releases the socket and takes the connection out of every table; runs once.</summary>
    protected abstract void Disconnect();

    /// <summary>Logs once that what is still sent gets lost. It is no error of a server when a client leaves.</summary>
    internal void ReportLoss()
    {
        const string Lost = "!Transceiver.IsConnected";
        if (_isLossReported) return;
        _isLossReported = true;
        if (SocketConnectionType == SocketConnectionType.Accept) Log.Warning(Lost);
        else Log.Error(Lost);
    }

    protected void HeardOfPeer() => _lastHeard = Environment.TickCount64;

    private void ReportHeartbeat()
    {
        HeardOfPeer();
        lock (_observers)
            foreach (var observer in _observers) GameThreadJobWorker.AddHeartBeatJob(observer);
    }
}
