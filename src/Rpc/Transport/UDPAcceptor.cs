using System.Net;
using System.Net.Sockets;

namespace ZozivuVIR;

/// <summary>
/// Takes requests as datagrams on a UDP port and answers them the same way. Bound to the loopback address unless another one is
/// named.
/// </summary>
public sealed class UDPAcceptor : Acceptor
{
    // Only the route to it matters; nothing is sent there.
    private static readonly IPEndPoint s_anyPublicAddress = new(IPAddress.Parse("2001:4860:4860::8888"), 53);

    private static readonly IPAddress s_routerAddress = IPAddress.Parse("192.168.0.1");

    private readonly Socket _socket;
    private readonly UDPTransceiver _transceiver;

    public UDPAcceptor(ObjectAdapter objectAdapter, int port, IPAddress? address = null)
        : base(objectAdapter, new Endpoint(SocketType.udp, Announced(address, AddressFamily.InterNetwork),
            Announced(address, AddressFamily.InterNetworkV6), port, 0, 0))
    {
        address ??= IPAddress.Loopback;
        _socket = new Socket(address.AddressFamily, System.Net.Sockets.SocketType.Dgram, ProtocolType.Udp);
        _socket.Bind(new IPEndPoint(address, port));
        _transceiver = new UDPTransceiver(objectAdapter, _socket);
    }

    private int Port => ((IPEndPoint)_socket.LocalEndPoint!).Port;

    /// <summary>Begins to take requests.</summary>
    public void Start() => _ = _transceiver.Receive();

    /// <summary>
    /// Learns, before <see cref="Start"/>, under which addresses the port can be reached: from this network, and from outside as a
    /// STUN server sees it. False when they cannot be found out.
    /// </summary>
    public bool GetNATIP(string stunHost, int stunPort, out IPEndPoint? localEndPoint, out IPEndPoint? publicEndPoint)
    {
        (localEndPoint, publicEndPoint) = (null, null);
        try
        {
            if (_socket.AddressFamily == AddressFamily.InterNetworkV6)
            {
                localEndPoint = publicEndPoint = new IPEndPoint(LocalAddressTowards(s_anyPublicAddress), Port);
                return true;
            }
            var stun = new IPEndPoint(Dns.GetHostAddresses(stunHost, AddressFamily.InterNetwork)[0], stunPort);
            localEndPoint = new IPEndPoint(LocalAddressTowards(stun), Port);
            publicEndPoint = StunQuery.Run(_socket, stun) ?? localEndPoint;
            // A router's inner address is of no use outside; the STUN server stands in the same network then.
            if (publicEndPoint.Address.Equals(s_routerAddress)) publicEndPoint = new IPEndPoint(stun.Address, publicEndPoint.Port);
            return true;
        }
        catch (SocketException exception)
        {
            Adapter.Log.Warning($"The public address of {this} is not known: {exception.Message}");
            return false;
        }
    }

    public override string ToString() => Endpoint.IP.Length == 0 ? "" : $"udp: {Endpoint.IP} {Endpoint.IPv6} :{Endpoint.Port}";

    public override void Dispose() => _transceiver.Dispose();

    // Whoever listens on every address is reached under the device's best one.
    private static string Announced(IPAddress? bound, AddressFamily family)
    {
        bound ??= IPAddress.Loopback;
        if (bound.Equals(IPAddress.Any) || bound.Equals(IPAddress.IPv6Any)) return Transceiver.GetLocalIP(family);
        return bound.AddressFamily == family ? bound.ToString() : "";
    }

    private static IPAddress LocalAddressTowards(IPEndPoint target)
    {
        using var probe = new Socket(target.AddressFamily, System.Net.Sockets.SocketType.Dgram, ProtocolType.Udp);
        probe.Connect(target);
        return ((IPEndPoint)probe.LocalEndPoint!).Address;
    }
}
