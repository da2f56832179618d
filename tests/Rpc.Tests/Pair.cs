using Rpc.Sample;
using ZozivuVIR;

namespace Rpc.Tests;

/// <summary>A server and a client of it in this process, each with a communicator of its own.</summary>
internal sealed class Pair : IDisposable
{
    private const int BatchTime = 1;

    public Pair(bool usingCompress = false, PeerLimits? limits = null)
    {
        Server = new Communicator(BatchTime, usingCompress, "server") { Limits = limits ?? new PeerLimits() };
        Client = new Communicator(BatchTime, false, "client");
        ServerAdapter = Server.CreateObjectAdapterWithEndpoints($"tcp: -h 127.0.0.1 -p {EchoServer.FreePort()}", Accepted.Add, Lost.Add);
        ClientAdapter = Client.CreateObjectAdapter("tcp: 1");
        Endpoint = ServerAdapter.Add(Echo).Endpoint;
    }

    public Communicator Server { get; }

    public Communicator Client { get; }

    public ObjectAdapter ServerAdapter { get; }

    public ObjectAdapter ClientAdapter { get; }

    public Echo Echo { get; } = new();

    public Endpoint Endpoint { get; }

    public List<Transceiver> Accepted { get; } = [];

    public List<Transceiver> Lost { get; } = [];

    /// <summary>A proxy over the client's one connection to the server, which is opened when there is none.</summary>
    public Task<EchoPrx> Connect(bool tellsOfLoss = true) => Connect(ClientAdapter, Endpoint, tellsOfLoss);

    public static async Task<EchoPrx> Connect(ObjectAdapter adapter, Endpoint endpoint, bool tellsOfLoss = true)
    {
        var connection = adapter.GetTransceiver<TCPTransceiver>(endpoint, true)!;
        Assert.True(await connection.ConnectAsync(endpoint));
        // The server's owner, who may be on this very thread, hears of the client first.
        await Task.Yield();
        var proxy = new EchoPrx { TellsOfLoss = tellsOfLoss };
        proxy.CopyFrom__(connection.CreateProxy(endpoint));
        return proxy;
    }

    public void Dispose()
    {
        Client.Destroy();
        Server.Destroy();
    }
}
