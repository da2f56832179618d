using System.Net;
using System.Net.Sockets;
using ZozivuVIR;

namespace Protocol.Tests.Core;

/// <summary>A server that offers one servant, and a client connected to it, both on the test's main thread.</summary>
internal sealed class Line : IDisposable
{
    private readonly Communicator _server = new(1, false, "server"), _client = new(1, false, "client");

    private Line(ObjectImpl servant)
    {
        var serving = _server.CreateObjectAdapter($"tcp: -h 127.0.0.1 -p {FreePort()}");
        Endpoint = serving.Add(servant).Endpoint;
        Client = _client.CreateObjectAdapter("tcp: 1");
    }

    public Endpoint Endpoint { get; }

    public ObjectAdapter Client { get; }

    /// <summary>Runs a test with a proxy that reaches <paramref name="servant"/>.</summary>
    public static void Run(ObjectImpl servant, Func<Line, ObjectPrxHelperBase, Task> test) => DispatchLoop.Run(async () =>
    {
        using var line = new Line(servant);
        var connection = line.Client.GetTransceiver<TCPTransceiver>(line.Endpoint, true)!;
        Assert.True(await connection.ConnectAsync(line.Endpoint));
        await test(line, connection.CreateProxy(line.Endpoint)).WaitAsync(TimeSpan.FromSeconds(60));
    });

    public void Dispose()
    {
        _client.Destroy();
        _server.Destroy();
    }

    private static int FreePort()
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        return ((IPEndPoint)listener.LocalEndpoint).Port;
    }
}
