using System.Net;
using System.Net.Sockets;
using System.Text;
using ZozivuVIR.StreamExtensions;

namespace ZozivuVIR;

/// <summary>
/// The text with which two peers introduce themselves before any message, in the form of an upgrade request. The key tells who
/// calls and for which object; only a caller that names an object of this side is let in.
/// </summary>
internal static class Handshake
{
    private const string Protocol = "zozivuvir", KeyName = "Sec-WebSocket-Key:", ProtocolName = "Sec-WebSocket-Protocol:";

    /// <summary>What the accepting side answers; its accept value is the same for everyone.</summary>
    public static ReadOnlySpan<byte> Reply =>
        "HTTP/1.1 101 Switching Protocols\r\nUpgrade: websocket\r\nConnection: Upgrade\r\nSec-WebSocket-Accept: em96aXZ1dmlyLWhhbmRzaGFrZSE=\r\nSec-WebSocket-Protocol: zozivuvir\r\n\r\n"u8;

    public static byte[] Request(Endpoint server, Endpoint self, uint servantId) => Encoding.UTF8.GetBytes(
        "GET / HTTP/1.1\r\n" +
        $"Host: {server.IP}:{server.Port}\r\n" +
        "Upgrade: websocket\r\nConnection: Upgrade\r\n" +
        $"{KeyName} {Util.Encrypt($"{self.IP},{self.Port},{servantId},FALSE")}\r\n" +
        "Sec-WebSocket-Version: 13\r\n" +
        $"{ProtocolName} {Protocol}\r\n" +
        $"Origin: ws://{server.IP}:{server.Port}\r\n\r\n");

    /// <summary>The length of the introduction with its closing blank line; 0 when that line is not there.</summary>
    public static int Length(ReadOnlySpan<byte> received)
    {
        var end = received.IndexOf("\r\n\r\n"u8);
        return end < 0 ? 0 : end + 4;
    }

    /// <summary>Reads a request: the address under which the caller is known from now on, and the object that it names.</summary>
    public static bool TryRead(ReadOnlySpan<byte> request, IPEndPoint remote, out Endpoint caller, out uint servantId)
    {
        (caller, servantId) = (default, 0);
        var lines = Encoding.UTF8.GetString(request).Split("\r\n");
        if (!string.Equals(Value(lines, ProtocolName), Protocol, StringComparison.OrdinalIgnoreCase)) return false;

        var key = Util.Decrypt(Value(lines, KeyName)).Split(',');
        if (key.Length < 4 || !int.TryParse(key[1], out var port) || !uint.TryParse(key[2], out servantId)
            || !bool.TryParse(key[3], out var isInternal)) return false;

        // Calls to an announced address go over this connection, so only a neighbour may name one.
        var announces = isInternal && IsNeighbour(remote.Address);
        caller = announces ? new Endpoint(0, key[0], "", port, 0) : new Endpoint(0, remote.Address.ToString(), "", remote.Port, 0);
        return true;
    }

    private static string Value(string[] lines, string name)
    {
        var line = Array.Find(lines, line => line.Contains(name, StringComparison.Ordinal));
        return line?.Split(':')[1].Trim() ?? "";
    }

    private static bool IsNeighbour(IPAddress address)
    {
        if (IPAddress.IsLoopback(address) || address.IsIPv6UniqueLocal) return true;
        if (address.AddressFamily != AddressFamily.InterNetwork) return false;
        var bytes = address.GetAddressBytes();
        return bytes[0] == 10 || bytes[0] == 172 && bytes[1] is >= 16 and < 32 || bytes[0] == 192 && bytes[1] == 168;
    }
}
