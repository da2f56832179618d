using System.Net;
using System.Net.Sockets;

namespace ZozivuVIR;

/// <summary>
/// Listens on a TCP port and opens a connection for every client. An endpoint that names its host by an address is bound to it;
/// any other name is only what peers are told, and the loopback address is bound.
/// </summary>
internal sealed class TCPAcceptor : Acceptor
{
    private const int Backlog = 1024;

    private static readonly TimeSpan s_pauseAfterFailure = TimeSpan.FromMilliseconds(100);

    private readonly Action<Transceiver>? _connected, _closed;
    private readonly Socket _listener;
    private volatile bool _isDisposed;
    private int _count;

    /// <param name="connected">Called when a client has connected, and again when it has introduced itself.</param>
    /// <param name="closed">Called when the connection of a client has ended.</param>
    public TCPAcceptor(ObjectAdapter objectAdapter, Endpoint endpoint, Action<Transceiver>? connected, Action<Transceiver>? closed)
        : base(objectAdapter, endpoint)
    {
        (_connected, _closed) = (connected, closed);
        var address = IPAddress.TryParse(endpoint.IP, out var named) ? named : IPAddress.Loopback;
        _listener = new Socket(address.AddressFamily, System.Net.Sockets.SocketType.Stream, ProtocolType.Tcp);
        try
        {
            _listener.Bind(new IPEndPoint(address, endpoint.Port));
            _listener.Listen(Backlog);
        }
        catch
        {
            _listener.Dispose();
            throw;
        }
        _ = AcceptClients();
    }

    public override int AcceptorsCount => _count;

    public override string ToString() => $"tcp: {Endpoint.IP}:{Endpoint.Port}";

    public override void Dispose()
    {
        _isDisposed = true;
        _listener.Dispose();
    }

    internal void Connected(TCPTransceiver connection)
    {
        if (_connected != null) GameThreadJobWorker.AddInvokeActionJob(_connected, connection);
    }

    internal void Closed(TCPTransceiver connection)
    {
        Interlocked.Decrement(ref _count);
        if (_closed != null) GameThreadJobWorker.AddInvokeActionJob(_closed, connection);
    }

    private async Task AcceptClients()
    {
        while (!_isDisposed)
        {
            try
            {
                var socket = await _listener.AcceptAsync().ConfigureAwait(false);
                Accept(socket);
            }
            catch (Exception exception)
            {
                if (_isDisposed) return;
                Adapter.Log.Error($"A client of {this} was not accepted", exception);
                await Task.Delay(s_pauseAfterFailure).ConfigureAwait(false);
            }
        }
    }

    private void Accept(Socket socket)
    {
        var connection = new TCPTransceiver(Adapter, this, socket);
        Interlocked.Increment(ref _count);
        Connected(connection);
        Adapter.Open(connection);
        connection.BeginRead();
    }
}
