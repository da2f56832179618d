using ZozivuVIR;

namespace Game;

/// <summary>Base of the objects that each keep the connection to one kind of server.</summary>
public abstract class BaseServer
{
    protected Communicator? _communicator;
    protected ObjectAdapter? _adapter;
    protected TCPTransceiver? _tcpTransceiver;
    protected IConnectionCallback? _connectionCallBack;
    protected ObjectPrxHelperBase? _clientCallbackPrx;

    /// <summary>When any connection last showed life: one value for all, since a live field keeps the lobby too.</summary>
    internal static DateTime _heartBeatTime { get; set; } = DateTime.MaxValue;

    public void Init(Communicator communicator, ObjectAdapter adapter)
    {
        _heartBeatTime = DateTime.MaxValue;
        (_communicator, _adapter) = (communicator, adapter);
    }

    public void UpdateGameChannelPingTime() => _heartBeatTime = NetworkDevice.Now;

    public virtual void Close() { }

    /// <summary>A loss of the present connection no longer reaches this object.</summary>
    public void UnsetCallback()
    {
        if (_connectionCallBack == null) return;
        _tcpTransceiver?.UnsetCallback(_connectionCallBack);
        _connectionCallBack = null;
    }

    /// <summary>Opens the connection to the address of a proxy, or takes the one that is there; false when nobody answers.</summary>
    protected async Task<bool> Reach(Endpoint endpoint)
    {
        _tcpTransceiver = _adapter!.GetTransceiver<TCPTransceiver>(endpoint, true);
        return _tcpTransceiver != null && (_tcpTransceiver.IsConnected || await _tcpTransceiver.ConnectAsync(endpoint));
    }

    /// <summary>Lets servers call a servant of this client, in place of the one before.</summary>
    protected ObjectPrxHelperBase Register(ObjectImpl servant)
    {
        Unregister();
        return _clientCallbackPrx = _adapter!.Add(servant);
    }

    protected void Unregister()
    {
        if (_clientCallbackPrx != null) _adapter?.Remove(_clientCallbackPrx);
        _clientCallbackPrx = null;
    }

    /// <summary>Requests learn of their failures from their results.</summary>
    protected static void ClearHooks(ObjectPrxHelperBase proxy)
    {
        proxy._beforeInvoke = proxy._afterInvoke = null;
        proxy._afterInvokeException = null;
    }
}
