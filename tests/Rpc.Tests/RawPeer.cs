using System.Net.Sockets;
using System.Text;
using ZozivuVIR;
using ZozivuVIR.StreamExtensions;

namespace Rpc.Tests;

/// <summary>A client that sends any bytes it likes.</summary>
internal sealed class RawPeer : IDisposable
{
    private readonly TcpClient _client = new();

    public static async Task<RawPeer> Connect(Endpoint server)
    {
        var peer = new RawPeer();
        await peer._client.ConnectAsync(server.IP, server.Port);
        return peer;
    }

    /// <summary>Connects and introduces itself for the endpoint's object.</summary>
    public static async Task<RawPeer> Introduce(Endpoint server)
    {
        var peer = await Connect(server);
        await peer.Send(Encoding.ASCII.GetBytes(Introduction(Util.Encrypt($"10.0.0.5,0,{server.ServantId},FALSE"), "zozivuvir")));
        Assert.StartsWith("HTTP/1.1 101 ", await peer.ReadReply());
        // The server's owner, who may be on this very thread, hears of the peer first.
        await Task.Yield();
        return peer;
    }

    public static string Introduction(string key, string protocol) =>
        $"GET / HTTP/1.1\r\nSec-WebSocket-Key: {key}\r\nSec-WebSocket-Protocol:{protocol}\r\n\r\n";

    public async Task Send(byte[] bytes) => await _client.GetStream().WriteAsync(bytes);

    public Task Send(string hex) => Send(Convert.FromHexString(hex.Replace(" ", "")));

    /// <summary>The next bytes as hexadecimal text.</summary>
    public async Task<string> Receive(int count)
    {
        var bytes = new byte[count];
        await _client.GetStream().ReadExactlyAsync(bytes).AsTask().WaitAsync(TimeSpan.FromSeconds(30));
        return Convert.ToHexString(bytes);
    }

    /// <summary>Whether the other side ends the connection within the time, whatever it sends before.</summary>
    public async Task<bool> IsClosed(double seconds = 30)
    {
        var rest = new byte[65536];
        try
        {
            using var limit = new CancellationTokenSource(TimeSpan.FromSeconds(seconds));
            while (await _client.GetStream().ReadAsync(rest, limit.Token) > 0) { }
            return true;
        }
        catch (IOException)
        {
            return true;
        }
        catch (OperationCanceledException)
        {
            return false;
        }
    }

    public void Dispose() => _client.Dispose();

    private async Task<string> ReadReply()
    {
        var reply = new StringBuilder();
        while (!reply.ToString().EndsWith("\r\n\r\n", StringComparison.Ordinal)) reply.Append((char)Convert.ToByte(await Receive(1), 16));
        return reply.ToString();
    }
}
