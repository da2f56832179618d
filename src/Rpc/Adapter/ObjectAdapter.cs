using System.Buffers;
using System.Collections.Concurrent;

namespace ZozivuVIR;

/// <summary>
/// What a program offers and reaches under one address: its servants by id, and one connection to each remote address. With a
/// host and a port of its own it also listens.
/// </summary>
public sealed class ObjectAdapter : IDisposable
{
    private readonly Endpoint _endpoint;
    private readonly ConcurrentDictionary<uint, ObjectImpl> _servants = new();
    private readonly ServantIds _freeIds = new();
    private readonly ConcurrentDictionary<TCPTransceiver, TCPTransceiver> _connections = new();
    private readonly ConcurrentDictionary<Endpoint, Transceiver> _connectors = new(EndpointEqualityComparer.Instance);
    private readonly TCPAcceptor? _acceptor;
    private volatile bool _isDisposed;

    internal ObjectAdapter(Communicator communicator, Endpoint endpoint, Action<Transceiver>? connected, Action<Transceiver>? closed)
    {
        _endpoint = endpoint;
        UsingCompress = communicator.UsingCompress;
        Limits = communicator.Limits;
        Log = new Logger($"{communicator.LogPrefixName} ObjectAdapter".TrimStart());
        LocalTransceiver = new TCPTransceiver(this, endpoint);
        SetLocalHost(endpoint.IP);
        if (endpoint is { SocketType: SocketType.tcp, IP.Length: > 0, Port: > 0 })
            _acceptor = new TCPAcceptor(this, endpoint, connected, closed);
    }

    /// <summary>Stands for the adapter itself; proxies of its own servants are on it.</summary>
    public TCPTransceiver LocalTransceiver { get; }

    /// <summary>Whether peers may send compressed messages.</summary>
    public bool UsingCompress { get; }

    /// <summary>The number of accepted connections that are open.</summary>
    public int AcceptorsCount => _acceptor?.AcceptorsCount ?? 0;

    public Logger Log { get; }

    internal PeerLimits Limits { get; }

    internal ArrayPool<byte> BufferPool => ArrayPool<byte>.Shared;

    /// <summary>Offers a servant under a free id and returns the proxy to pass to peers.</summary>
    public ObjectPrxHelperBase Add(ObjectImpl obj)
    {
        while (true)
        {
            var servantId = _freeIds.Take();
            if (_servants.TryAdd(servantId, obj)) return CreateLocalProxy(obj, servantId);
        }
    }

    /// <summary>Offers a servant under a given id; null when the id is taken.</summary>
    public ObjectPrxHelperBase? Add(ObjectImpl obj, uint servantId)
    {
        if (_servants.TryAdd(servantId, obj)) return CreateLocalProxy(obj, servantId);
        Log.Error($"_servantManager.addServant error guid:{servantId}");
        return null;
    }

    public ObjectImpl? Find(uint servantId) => _servants.GetValueOrDefault(servantId);

    /// <summary>Withdraws a servant; its id is given out again after all others that are free.</summary>
    public bool Remove(uint servantId)
    {
        if (_servants.TryRemove(servantId, out _))
        {
            _freeIds.Return(servantId);
            return true;
        }
        Log.Error($"_servantManager.Remove servantId:{servantId}");
        return false;
    }

    public bool Remove(ObjectPrxHelperBase? prx) => prx != null && Remove(prx.ServantId);

    /// <summary>Whether an endpoint leads to this adapter.</summary>
    public bool IsCollocated(Endpoint endpoint) => endpoint.IP == _endpoint.IP && endpoint.Port == _endpoint.Port;

    /// <summary>
    /// The connection to an endpoint's address, whatever object it names there: the one that exists, or a new one that is not
    /// open yet and is kept for the next caller when <paramref name="forAddConnector"/> is set. Null when it is not a
    /// <typeparamref name="T"/>.
    /// </summary>
    public T? GetTransceiver<T>(Endpoint endpoint, bool forAddConnector) where T : Transceiver
    {
        if (IsCollocated(endpoint)) return LocalTransceiver as T;
        if (_connectors.TryGetValue(endpoint, out var known) && !known.IsDisposed) return known as T;
        Transceiver created = typeof(T) == typeof(UDPTransceiver) ? new UDPTransceiver(this) : new TCPTransceiver(this, endpoint);
        if (forAddConnector) AddTransceiver(endpoint, created);
        return created as T;
    }

    /// <summary>Sends further calls to an address over this connection.</summary>
    public void AddTransceiver(Endpoint endpoint, Transceiver connector) => _connectors[endpoint] = connector;

    /// <summary>Forgets a connection, unless its address has another one by now.</summary>
    public bool RemoveTransceiver(Endpoint endpoint, Transceiver transceiver) =>
        _connectors.TryRemove(KeyValuePair.Create(endpoint, transceiver));

    /// <summary>A proxy for an endpoint that a peer named; opens no connection.</summary>
    public ObjectPrxHelperBase CreateProxyNoConnect(Endpoint endpoint)
    {
        Transceiver? connection = endpoint.SocketType == SocketType.udp
            ? GetTransceiver<UDPTransceiver>(endpoint, false) : GetTransceiver<TCPTransceiver>(endpoint, false);
        return new ObjectPrxHelperBase(connection, endpoint, IsCollocated(endpoint));
    }

    /// <summary>Sets the address under which this side introduces itself to peers.</summary>
    public void SetLocalHost(string hostname) => LocalTransceiver.SetLocalTransceiver(hostname, _endpoint.Port);

    /// <summary>Stops listening; connections that were accepted stay open.</summary>
    public void DisposeAcceptor() => _acceptor?.Dispose();

    public void Dispose()
    {
        _isDisposed = true;
        DisposeAcceptor();
        foreach (var connection in _connections.Values) connection.Dispose();
        foreach (var connector in _connectors.Values) connector.Dispose();
    }

    /// <summary>Writes what every open connection has gathered; one that fails is closed and holds up no other.</summary>
    internal void Send()
    {
        foreach (var (connection, _) in _connections) Guard(connection, static connection => connection.SendOutgoings());
    }

    /// <summary>Looks after every peer: see <see cref="TCPTransceiver.CheckPeer"/>.</summary>
    internal void CheckPeers(TimeSpan silenceLimit)
    {
        foreach (var (connection, _) in _connections) Guard(connection, connection => connection.CheckPeer(silenceLimit));
    }

    internal void Open(TCPTransceiver connection)
    {
        _connections[connection] = connection;
        if (_isDisposed) connection.Dispose();
    }

    internal void Close(TCPTransceiver connection)
    {
        _connections.TryRemove(connection, out _);
        RemoveTransceiver(connection.Endpoint, connection);
    }

    private static void Guard(TCPTransceiver connection, Action<TCPTransceiver> action)
    {
        try
        {
            action(connection);
        }
        catch (Exception exception)
        {
            if (!connection.IsDisposed) connection.Log.Error($"The connection to {connection.RemoteEndPoint} is given up", exception);
            connection.Dispose();
        }
    }

    private ObjectPrxHelperBase CreateLocalProxy(ObjectImpl servant, uint servantId) =>
        new(LocalTransceiver, new Endpoint(servantId, _endpoint.IP, _endpoint.IPv6, _endpoint.Port, servant.Key__), true);
}
