using System.Net;
using System.Net.Sockets;

namespace ZozivuVIR;

/// <summary>
/// A connection that sends each message at once as one datagram. One that the adapter makes for an address has no socket and
/// cannot send; the one of a <see cref="UDPAcceptor"/> answers whoever wrote to it.
/// </summary>
public sealed class UDPTransceiver(ObjectAdapter objectAdapter, Socket? socket = null) : Transceiver(objectAdapter)
{
    private const int MaxDatagram = 65536;

    public override ObjectPrxHelperBase CreateProxy(Endpoint endpoint) => new(this, endpoint, socket == null);

    /// <summary>Handles every datagram that comes in until the socket is closed.</summary>
    internal async Task Receive()
    {
        var buffer = new byte[MaxDatagram];
        var anyone = new IPEndPoint(socket!.AddressFamily == AddressFamily.InterNetwork ? IPAddress.Any : IPAddress.IPv6Any, 0);
        IsConnected = IsHandshake = true;
        while (!IsDisposed)
        {
            try
            {
                var received = await socket.ReceiveFromAsync(buffer, SocketFlags.None, anyone).ConfigureAwait(false);
                ReadProcess(buffer, 0, received.ReceivedBytes, (IPEndPoint)received.RemoteEndPoint);
            }
            catch (Exception exception)
            {
                if (!IsDisposed) Log.Error("A datagram is dropped", exception);
            }
        }
    }

    protected override void Queued(BinaryWriter batch, IPEndPoint? to)
    {
        socket!.SendTo(batch.Written, SocketFlags.None, to ?? RemoteEndPoint);
        batch.Position = 0;
    }

    protected override void Disconnect() => socket?.Dispose();
}
