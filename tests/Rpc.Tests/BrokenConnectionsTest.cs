/*
 * Puts a relay between clients and a server and breaks their connection in one of four ways while
 * calls are under way. In each round a new client starts several callers, the break comes a few
 * milliseconds later, and every caller must still finish its loop. A second, steady connection
 * goes around the relay and shows that the server itself goes on working. The counters have no
 * lock, so the callers must stay on the one main thread of the dispatch loop.
 */
using System.Net;
using System.Net.Sockets;
using Rpc.Sample;
using ZozivuVIR;

namespace Rpc.Tests;

/// <summary>Breaks connections at random under load and counts what becomes of each call.</summary>
public class BrokenConnectionsTest
{
    private const int Rounds = 60, Clients = 8, CallsEach = 40;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void EveryCallIsAnsweredExactlyOnce(int seed) => DispatchLoop.Run(async () =>
    {
        var random = new Random(seed);
        using var errors = new LoggedErrors();
        using var pair = new Pair();
        using var relay = new Relay(pair.Endpoint.Port, seed);
        // Same servant and key as the real endpoint; only the port leads through the relay.
        var relayed = new Endpoint(pair.Endpoint.ServantId, "localhost", "", relay.Port, pair.Endpoint.Key);
        var steady = await pair.Connect();
        var (begun, answered, lost) = (0, 0, 0);

        for (var round = 0; round < Rounds; round++)
        {
            var communicator = new Communicator(1, false, "client");
            var adapter = communicator.CreateObjectAdapter("tcp: 1");
            var proxy = await Pair.Connect(adapter, relayed);
            // ToArray starts the callers now. Left lazy, they would start only in WhenAll, after
            // the break.
            var calls = Enumerable.Range(0, Clients).Select(_ => CallRepeatedly(proxy)).ToArray();
            await Task.Delay(random.Next(10));
            switch (random.Next(4))
            {
                case 0: proxy.Transceiver!.Dispose(); break;
                case 1: pair.Accepted[^1].Dispose(); break;
                case 2: communicator.Destroy(); break;
                case 3: relay.Cut(); break;
            }
            // A call that is never answered fails the test here and does not hang it.
            await Task.WhenAll(calls).WaitAsync(TimeSpan.FromSeconds(60));
            communicator.Destroy();
            Assert.Equal(round, (await steady.Repeat(round, "")).ret__);
        }

        // A call answered twice or not counted would upset this sum. An exception other than the
        // two caught below ends its caller and fails the test at WhenAll.
        Assert.Equal(begun, answered + lost);
        // Whoever leaves while something is on its way does nothing wrong.
        Assert.DoesNotContain(errors.Texts, text => text.Contains("no longer takes") || text.Contains("IsConnected"));
        // Guards the test itself: without both outcomes in number the breaks would have proved
        // little.
        Assert.True(answered > 0 && lost > Rounds, $"{answered} answered, {lost} lost: the breaks came too early or too late");

        async Task CallRepeatedly(EchoPrx proxy)
        {
            for (var i = 0; i < CallsEach; i++)
            {
                // Taken before the call is sent, so each call has its own number and a reply that
                // went to the wrong call shows.
                var number = begun++;
                try
                {
                    Assert.Equal(number, (await proxy.Repeat(number, "")).ret__);
                    answered++;
                }
                catch (Exception exception) when (exception is ConnectLostException or InvalidOperationException)
                {
                    // The loop goes on after a loss, so the calls still to be made on the broken
                    // connection are counted as lost too.
                    lost++;
                }
            }
        }
    });

    /// <summary>Passes bytes on in pieces of random size until its connections are cut, wherever a frame may stand.</summary>
    private sealed class Relay : IDisposable
    {
        /// <summary>
        /// Port 0 lets the system choose a free port, which Port can tell once the listener has
        /// started.
        /// </summary>
        private readonly TcpListener _listener = new(IPAddress.Loopback, 0);
        private readonly List<Socket> _sockets = [];
        private readonly int _target;
        private readonly Random _random;

        public Relay(int target, int seed)
        {
            (_target, _random) = (target, new Random(seed));
            _listener.Start();
            _ = Accept();
        }

        public int Port => ((IPEndPoint)_listener.LocalEndpoint).Port;

        public void Cut()
        {
            lock (_sockets)
            {
                // One side closes properly, the other is reset.
                for (var i = 0; i < _sockets.Count; i++) _sockets[i].Close(i % 2 == 0 ? 0 : 1);
                _sockets.Clear();
            }
        }

        public void Dispose()
        {
            _listener.Dispose();
            Cut();
        }

        private async Task Accept()
        {
            while (true)
            {
                var client = await _listener.AcceptSocketAsync();
                var server = new Socket(System.Net.Sockets.SocketType.Stream, ProtocolType.Tcp);
                await server.ConnectAsync(IPAddress.Loopback, _target);
                // Added as a pair under one lock: Cut tells the two sides apart by even and odd
                // index.
                lock (_sockets) _sockets.AddRange([client, server]);
                _ = Pass(client, server);
                _ = Pass(server, client);
            }
        }

        private async Task Pass(Socket from, Socket to)
        {
            var bytes = new byte[4096];
            var isFirst = true;
            try
            {
                int count;
                // The introduction is never cut; everything after it is.
                while ((count = await from.ReceiveAsync(bytes.AsMemory(0, isFirst ? bytes.Length : Next()))) > 0)
                {
                    await to.SendAsync(bytes.AsMemory(0, count));
                    isFirst = false;
                }
            }
            catch (Exception exception) when (exception is SocketException or ObjectDisposedException)
            {
                // Cut.
            }
            // Passes the end on, so that the other side sees its connection close as well.
            to.Close();
        }

        private int Next()
        {
            // Shared by all the passing loops, and Random is not made for use by several threads
            // at once. The least size is 1, because a receive into an empty buffer returns 0 and
            // would look like the end of the stream.
            lock (_random) return _random.Next(1, 200);
        }
    }
}
