using System.Net;
using System.Net.Sockets;

namespace ZozivuVIR;

/// <summary>
/// A connection over TCP: opened to a server, accepted from a client, or the adapter's local one, which has no socket and stands
/// for the adapter itself. After its end it is never opened again; the adapter gives out a new one.
/// </summary>
public sealed class TCPTransceiver : Transceiver
{
    /// <summary>What a peer may leave unread before it is given up.</summary>
    private const int MaxBacklog = 16 * 1024 * 1024;
    private const int FirstBatchSize = 512, LargestKeptBatch = 1024 * 1024, MessageUnit = 1024;

    private static readonly TimeSpan s_handshakeLimit = TimeSpan.FromSeconds(2);

    private readonly TaskCompletionSource _introduced = new(TaskCreationOptions.RunContinuationsAsynchronously);
    private readonly TCPAcceptor? _acceptor;
    private readonly Allowance? _allowance;
    private readonly Lock _connectSync = new();
    private Task<bool>? _connecting;
    private Socket? _socket;
    private BinaryWriter _leaving = new(FirstBatchSize);
    private int _sent;
    private bool _isLocal, _isHeldBack;

    /// <summary>A connection to open to <paramref name="endpoint"/>.</summary>
    public TCPTransceiver(ObjectAdapter objectAdapter, Endpoint endpoint) : base(objectAdapter)
    {
        SocketConnectionType = SocketConnectionType.Connect;
        Endpoint = endpoint.For(0, 0);
    }

    /// <summary>A connection that <paramref name="acceptor"/> took from a client.</summary>
    internal TCPTransceiver(ObjectAdapter objectAdapter, TCPAcceptor acceptor, Socket socket) : base(objectAdapter)
    {
        SocketConnectionType = SocketConnectionType.Accept;
        _acceptor = acceptor;
        var limits = objectAdapter.Limits;
        Log = new Logger(objectAdapter.Log.Name, limits.LogLinesPerMinute);
        if (limits.MessagesPerSecond > 0) _allowance = new Allowance(limits.MessagesPerSecond, limits.MessagesAtOnce);
        Open(socket);
    }

    /// <summary>A connect is under way.</summary>
    public bool IsConnecting => _connecting is { IsCompleted: false };

    /// <summary>Opens the connection and waits until the peer has answered the handshake; false when it could not.</summary>
    public async Task<bool> ConnectAsync(Endpoint endpoint)
    {
        Task<bool> connecting;
        lock (_connectSync) connecting = _connecting ??= Connect(endpoint);
        return await connecting && !IsDisposed;
    }

    /// <summary>Makes it the adapter's local connection, under the address that the adapter announces of itself.</summary>
    public void SetLocalTransceiver(string hostname, int port)
    {
        Endpoint = new Endpoint(0, hostname, "", port, 0);
        IsConnected = IsHandshake = _isLocal = true;
    }

    public override ObjectPrxHelperBase CreateProxy(Endpoint endpoint) =>
        new(this, endpoint, _isLocal && Adapter.Find(endpoint.ServantId) != null);

    /// <summary>Writes what has gathered as far as the peer takes it; called by the send thread alone and never waits.</summary>
    internal void SendOutgoings()
    {
        if (!IsConnected || _socket is not { } socket || _sent == _leaving.Position && !TakeNextBatch()) return;
        while (_sent < _leaving.Position)
        {
            _sent += socket.Send(_leaving.Written[_sent..], SocketFlags.None, out var error);
            if (error == SocketError.Success) continue;
            if (error == SocketError.WouldBlock)
            {
                if (BatchLength <= MaxBacklog) return;
                Log.Error($"{RemoteEndPoint} no longer takes what is sent to it.");
            }
            // With any other error the peer has left while something was on its way to it.
            Dispose();
            return;
        }
    }

    /// <summary>Gives the peer up when it has been silent for too long, and asks a client for a sign of life.</summary>
    internal void CheckPeer(TimeSpan silenceLimit)
    {
        if (SilentFor > silenceLimit)
        {
            Log.Warning($"{RemoteEndPoint} has been silent for {silenceLimit}.");
            Dispose();
        }
        else if (SocketConnectionType == SocketConnectionType.Accept && IsHandshake)
        {
            Send<object?>(FrameHeader.HeartBeat(PacketMode.Ping), null, null);
        }
    }

    /// <summary>Begins to take what the peer sends; for an accepted connection once its owner knows of it.</summary>
    internal void BeginRead() => _ = Receive(_socket!);

    protected override bool MayRead(int length)
    {
        _isHeldBack = _allowance?.Spend(1 + length / MessageUnit) == false;
        return !_isHeldBack;
    }

    protected override void Queued(BinaryWriter batch, IPEndPoint? to)
    {
        if (_isLocal) throw new InvalidOperationException("A servant of this process is called directly, not over a connection.");
    }

    protected override void Disconnect()
    {
        _introduced.TrySetCanceled();
        Adapter.Close(this);
        _acceptor?.Closed(this);
        _socket?.Dispose();
    }

    private async Task<bool> Connect(Endpoint endpoint)
    {
        try
        {
            var socket = new Socket(System.Net.Sockets.SocketType.Stream, ProtocolType.Tcp);
            _socket = socket;
            await socket.ConnectAsync(endpoint.IP.Length > 0 ? endpoint.IP : endpoint.IPv6, endpoint.Port).ConfigureAwait(false);
            var self = Adapter.LocalTransceiver.Endpoint;
            Write(Handshake.Request(endpoint, self, endpoint.ServantId));
            Open(socket);
            Adapter.Open(this);
            BeginRead();
            await _introduced.Task.WaitAsync(s_handshakeLimit).ConfigureAwait(false);
            return true;
        }
        catch (Exception exception)
        {
            Log.Warning($"No connection to {endpoint.IP}:{endpoint.Port}: {exception.Message}");
            Dispose();
            // Its end may have come before there was a socket to close.
            IsConnected = false;
            Disconnect();
            return false;
        }
    }

    private void Open(Socket socket)
    {
        _socket = socket;
        socket.NoDelay = true;
        socket.Blocking = false;
        var remote = (IPEndPoint)socket.RemoteEndPoint!;
        RemoteEndPoint = remote.Address.IsIPv4MappedToIPv6 ? new IPEndPoint(remote.Address.MapToIPv4(), remote.Port) : remote;
        HeardOfPeer();
        IsConnected = true;
    }

    private bool TakeNextBatch()
    {
        if (_leaving.Buffer.Length > LargestKeptBatch) _leaving = new BinaryWriter(FirstBatchSize);
        _leaving.Position = _sent = 0;
        return TakeBatch(ref _leaving);
    }

    private async Task Receive(Socket socket)
    {
        using var buffer = new ResizableByteArray(Adapter.BufferPool);
        try
        {
            while (!IsDisposed)
            {
                var count = await socket.ReceiveAsync(buffer.Room(), SocketFlags.None).ConfigureAwait(false);
                if (count == 0) break;
                buffer.WritePosition += count;
                if (!IsHandshake && !Introduce(buffer)) break;
                buffer.ReadPosition = ReadProcess(buffer.Bytes, buffer.ReadPosition, buffer.WritePosition, RemoteEndPoint);
                while (_isHeldBack && !IsDisposed)
                {
                    await Task.Delay(_allowance!.Wait).ConfigureAwait(false);
                    buffer.ReadPosition = ReadProcess(buffer.Bytes, buffer.ReadPosition, buffer.WritePosition, RemoteEndPoint);
                }
            }
        }
        catch (Exception exception) when (exception is SocketException or ObjectDisposedException)
        {
            // The peer or this side has ended the connection.
        }
        catch (Exception exception)
        {
            Log.Error($"The connection to {RemoteEndPoint} is given up", exception);
        }
        Dispose();
    }

    // The whole introduction has to come with the first bytes; anything else is no peer.
    private bool Introduce(ResizableByteArray buffer)
    {
        var received = buffer.Bytes.AsSpan(buffer.ReadPosition, buffer.WritePosition - buffer.ReadPosition);
        var length = Handshake.Length(received);
        if (length == 0 || SocketConnectionType == SocketConnectionType.Accept && !Welcome(received[..length]))
        {
            Log.Error($"{RemoteEndPoint} did not introduce itself.");
            return false;
        }
        buffer.ReadPosition += length;
        IsHandshake = true;
        _introduced.TrySetResult();
        return true;
    }

    private bool Welcome(ReadOnlySpan<byte> request)
    {
        if (!Handshake.TryRead(request, RemoteEndPoint, out var peer, out var servantId) || Adapter.Find(servantId) == null) return false;
        Endpoint = peer;
        _acceptor!.Connected(this);
        Adapter.AddTransceiver(peer, this);
        Write(Handshake.Reply);
        return true;
    }
}
