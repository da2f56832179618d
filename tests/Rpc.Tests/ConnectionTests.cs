using System.Net;
using System.Net.Sockets;
using System.Text;
using ZozivuVIR;
using ZozivuVIR.StreamExtensions;

namespace Rpc.Tests;

public class ConnectionTests
{
    /// <summary>Only ends what hangs: a busy machine takes its time.</summary>
    private static readonly TimeSpan s_soon = TimeSpan.FromSeconds(30);

    public static TheoryData<string> BadIntroductions => new()
    {
        "\r\n\r\n",
        "hello, is anybody there?",
        RawPeer.Introduction("", "zozivuvir"),
        RawPeer.Introduction("not Base64!", "zozivuvir"),
        RawPeer.Introduction(Util.Encrypt("10.0.0.5,0,1"), "zozivuvir"),
        RawPeer.Introduction(Util.Encrypt("10.0.0.5,0,4000000000,FALSE"), "zozivuvir"),
        RawPeer.Introduction(Util.Encrypt("10.0.0.5,0,1,FALSE"), "other"),
    };

    [Theory]
    [MemberData(nameof(BadIntroductions))]
    public void WhoeverDoesNotIntroduceItselfIsShutOutAlone(string introduction) => Run(async pair =>
    {
        var proxy = await pair.Connect();
        using var peer = await RawPeer.Connect(pair.Endpoint);
        await peer.Send(Encoding.UTF8.GetBytes(introduction));
        Assert.True(await peer.IsClosed());
        Assert.Equal(1, (await proxy.Repeat(1, "")).ret__);
    });

    [Fact]
    public void AServerThatNeverAnswersIsGivenUp() => Run(async pair =>
    {
        using var silent = new TcpListener(IPAddress.Loopback, 0);
        silent.Start();
        var endpoint = new Endpoint(1, "127.0.0.1", "", ((IPEndPoint)silent.LocalEndpoint).Port, 1);
        var connection = pair.ClientAdapter.GetTransceiver<TCPTransceiver>(endpoint, true)!;
        Assert.False(await connection.ConnectAsync(endpoint).WaitAsync(s_soon));
        Assert.NotSame(connection, pair.ClientAdapter.GetTransceiver<TCPTransceiver>(endpoint, true));
    });

    [Fact]
    public void ObjectsOfOneAddressShareAConnectionUntilItEnds() => Run(async pair =>
    {
        var other = pair.ServerAdapter.Add(new Sample.Echo()).Endpoint;
        var connections = await Task.WhenAll(pair.Connect(), Pair.Connect(pair.ClientAdapter, other), pair.Connect());
        Assert.All(connections, proxy => Assert.Same(connections[0].Transceiver, proxy.Transceiver));

        var observer = new Observer();
        var connection = connections[0].Transceiver!;
        connection.SetCallback(observer);
        connection.Dispose();
        connection.Dispose();
        connection.SetCallback(observer);
        Assert.NotSame(connection, (await pair.Connect()).Transceiver);
        Assert.Equal(2, observer.Ends);
    });

    [Fact]
    public void TheServerHearsOfItsClients() => Run(async pair =>
    {
        var proxy = await pair.Connect();
        await proxy.Repeat(1, "");
        Assert.Equal(1, pair.ServerAdapter.AcceptorsCount);
        Assert.Single(pair.Accepted.Distinct());
        proxy.Transceiver!.Dispose();
        await Until(() => pair.Lost.Count > 0);
        Assert.Equal(pair.Accepted.Distinct(), pair.Lost);
        Assert.Equal(0, pair.ServerAdapter.AcceptorsCount);
    });

    [Fact]
    public void APeerThatFallsSilentIsGivenUpAndALivingOneKept() => Run(async pair =>
    {
        pair.Server.PingInterval = TimeSpan.FromMilliseconds(50);
        pair.Client.PingInterval = TimeSpan.FromMilliseconds(10);
        pair.Server.SilenceLimit = pair.Client.SilenceLimit = TimeSpan.FromMilliseconds(1500);
        var connection = pair.ClientAdapter.GetTransceiver<TCPTransceiver>(pair.Endpoint, true)!;
        await Task.Delay(1600);
        var proxy = await pair.Connect();
        Assert.Same(connection, proxy.Transceiver);
        using var silent = await RawPeer.Introduce(pair.Endpoint);
        Assert.True(await silent.IsClosed());
        Assert.Equal(1, (await proxy.Repeat(1, "")).ret__);
    });

    [Fact]
    public void CallsToAServerThatFallsSilentEnd() => Run(async pair =>
    {
        pair.Server.PingInterval = TimeSpan.FromDays(1);
        pair.Client.PingInterval = TimeSpan.FromMilliseconds(50);
        var proxy = await pair.Connect();
        pair.Client.SilenceLimit = TimeSpan.FromMilliseconds(300);
        await Assert.ThrowsAsync<ConnectLostException>(() => proxy.Ignore().AsTask().WaitAsync(s_soon));
    });

    [Fact]
    public void APeerThatDoesNotReadHoldsUpNoOther() => Run(async pair =>
    {
        var text = new string('x', 100_000);
        using var stalled = await RawPeer.Introduce(pair.Endpoint);
        var connection = pair.Accepted[^1];
        var pushes = new Sample.WatcherPrx();
        pushes.CopyFrom__(connection, pair.Endpoint, false);
        var proxy = await pair.Connect();
        for (var i = 0; i < 500 && !connection.IsDisposed; i++)
        {
            pushes.OnText(text);
            Assert.Equal(i, (await proxy.Repeat(i, "").AsTask().WaitAsync(s_soon)).ret__);
        }
        Assert.True(connection.IsDisposed, "what the peer left unread was kept without end");
    });

    [Theory]
    [InlineData("127.0.0.1", "TRUE", "10.9.8.7", 4321)]
    [InlineData("192.168.3.4", "true", "10.9.8.7", 4321)]
    [InlineData("192.168.3.4", "FALSE", "192.168.3.4", 555)]
    [InlineData("203.0.113.5", "TRUE", "203.0.113.5", 555)]
    [InlineData("172.32.0.1", "TRUE", "172.32.0.1", 555)]
    public void OnlyANeighbourMayNameItsOwnAddress(string remote, string isInternal, string host, int port)
    {
        var request = RawPeer.Introduction(Util.Encrypt($"10.9.8.7,4321,42,{isInternal}"), "  ZOZIVUVIR ");
        Assert.True(Handshake.TryRead(Encoding.UTF8.GetBytes(request), new IPEndPoint(IPAddress.Parse(remote), 555), out var caller, out var servantId));
        Assert.Equal((host, port, 42u), (caller.IP, caller.Port, servantId));
    }

    [Fact]
    public void AServerListensOnTheLoopbackAddressUnlessAnAddressIsNamed() => Run(pair =>
    {
        var port = Sample.EchoServer.FreePort();
        using var adapter = pair.Server.CreateObjectAdapter($"tcp: -h game.example.org -p {port}");
        var bound = System.Net.NetworkInformation.IPGlobalProperties.GetIPGlobalProperties().GetActiveTcpListeners();
        Assert.Equal(IPAddress.Loopback, Assert.Single(bound, listener => listener.Port == port).Address);
        return Task.CompletedTask;
    });

    private static async Task Until(Func<bool> condition)
    {
        for (var i = 0; i < 3000 && !condition(); i++) await Task.Delay(10);
        Assert.True(condition());
    }

    private static void Run(Func<Pair, Task> test) => DispatchLoop.Run(async () =>
    {
        using var pair = new Pair();
        await test(pair);
    });

    private sealed class Observer : IConnectionCallback
    {
        public int Ends { get; private set; }

        public void Closed() => Ends++;

        public void Heartbeat() { }
    }
}
