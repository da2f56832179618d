/*
 * Compares the cost of a small two-way call in our runtime with the same call over gRPC, then
 * loads our server with notes from a thousand connections. Run starts one peer process for each
 * runtime and drives everything from inside the dispatch loop. Measure turns one round of calls
 * into a Figure, and the medians of the rounds go to the report. ServeManyClients comes last, on
 * the same server of ours, and is paced by the clock instead of by answers.
 */
using System.Diagnostics;
using System.Globalization;
using Bench.RpcPeer;
using Grpc.Net.Client;
using Rpc.Sample;
using ZozivuVIR;

namespace Bench;

/// <summary>Calls between two processes on the loopback address, beside the same call over gRPC.</summary>
[Bench("rpc")]
public static class RpcBench
{
    /// <summary>
    /// One round is 1,000 x 50 = 50,000 calls to one server.
    /// </summary>
    private const int InFlight = 1000, CallsEach = 50, Rounds = 7;
    private const int Clients = 1000, NotesPerSecond = 20, Seconds = 10;
    private const string Text = "a name of some thirty characters";

    public static void Run(Report report)
    {
        using var ourServer = new PeerProcess("rpc");
        using var grpcServer = new PeerProcess("grpc");
        using var channel = GrpcChannel.ForAddress(grpcServer.Address);
        var repeater = new Repeater.RepeaterClient(channel);
        var communicator = new Communicator(20, false, "bench");
        var adapter = communicator.CreateObjectAdapter("tcp: 1");

        DispatchLoop.Run(async () =>
        {
            var proxy = await Connect(adapter, new Endpoint(ourServer.Address));
            var (ours, grpc) = (new Figure[Rounds], new Figure[Rounds]);
            // Rounds -2 and -1 only warm up both sides. Their figures are dropped, since the
            // arrays have places from 0 on.
            for (var round = -2; round < Rounds; round++)
            {
                var our = await Measure(ourServer, async () =>
                {
                    for (var i = 0; i < CallsEach; i++) await proxy.Repeat(i, Text);
                });
                // Task.Run takes the gRPC calls to the thread pool, so that they and their
                // continuations run there and not inside our dispatch loop.
                var their = await Task.Run(() => Measure(grpcServer, async () =>
                {
                    for (var i = 0; i < CallsEach; i++) await repeater.RepeatAsync(new Repetition { Number = i, Text = Text });
                }));
                if (round >= 0) (ours[round], grpc[round]) = (our, their);
            }
            var (ourMedian, grpcMedian) = (Median(ours), Median(grpc));
            report.Line(Describe("two-way call, 1,000 in flight", ourMedian));
            report.Line(Describe("the same over gRPC", grpcMedian));
            report.Ratio("processor time against gRPC", ourMedian, grpcMedian, 1);
            await ServeManyClients(report, adapter, ourServer);
        });
        communicator.Destroy();
    }

    /// <summary>The processor time that a call takes in both processes together, and what it allocates in this one.</summary>
    private static async Task<Figure> Measure(PeerProcess server, Func<Task> callRepeatedly)
    {
        const int Calls = InFlight * CallsEach;
        var (time, allocated) = (ProcessorTime(server), GC.GetTotalAllocatedBytes(precise: true));
        // Each of the 1,000 chains awaits a call before it makes the next, so no more than 1,000
        // are in flight at once.
        await Task.WhenAll(Enumerable.Range(0, InFlight).Select(_ => callRepeatedly()));
        return new Figure((ProcessorTime(server) - time).TotalMilliseconds / Calls,
            (double)(GC.GetTotalAllocatedBytes(precise: true) - allocated) / Calls);
    }

    private static async Task ServeManyClients(Report report, ObjectAdapter adapter, PeerProcess server)
    {
        var endpoint = new Endpoint(server.Address);
        var clients = new EchoPrx[Clients];
        for (var i = 0; i < Clients; i++) clients[i] = await Connect(adapter, endpoint);

        // Served notes are told as the difference from this count, so whatever the server counted
        // before does not matter.
        var before = (await clients[0].CountNotes()).ret__;
        var (time, watch, sent) = (server.ProcessorTime, Stopwatch.StartNew(), 0);
        for (var second = 1; second <= Seconds; second++)
        {
            for (var i = 0; i < NotesPerSecond; i++)
            {
                foreach (var client in clients) client.Note(i);
                sent += Clients;
                // The due time follows from the total sent, so a late pass is caught up and the
                // rate stays at 20,000 notes a second. After the first pass it is 1000 / 1000 / 20
                // = 0.05 s; without the cast, integer division would make it 0.
                var due = TimeSpan.FromSeconds((double)sent / Clients / NotesPerSecond);
                if (due > watch.Elapsed) await Task.Delay(due - watch.Elapsed);
            }
            var asked = watch.Elapsed;
            // A server that has fallen behind shows here twice: by a late answer and by fewer
            // notes served than sent.
            var served = (await clients[0].CountNotes()).ret__ - before;
            if (second is 1 or Seconds)
                report.Line(Invariant($"{Clients} clients, second {second}: {sent} sent, {served} served, answer after {(watch.Elapsed - asked).TotalMilliseconds:F0} ms"));
        }
        report.Line(Invariant($"the server used {(server.ProcessorTime - time) / watch.Elapsed:P0} of one core"));
    }

    // Not kept by the adapter, so that every client has a connection of its own.
    private static async Task<EchoPrx> Connect(ObjectAdapter adapter, Endpoint endpoint)
    {
        var connection = adapter.GetTransceiver<TCPTransceiver>(endpoint, false)!;
        if (!await connection.ConnectAsync(endpoint)) throw new ConnectFailedException("The peer process does not answer.");
        var proxy = new EchoPrx { TellsOfLoss = true };
        proxy.CopyFrom__(connection.CreateProxy(endpoint));
        return proxy;
    }

    private static TimeSpan ProcessorTime(PeerProcess server) => Environment.CpuUsage.TotalTime + server.ProcessorTime;

    /// <summary>
    /// Of seven figures this takes index 3, the fourth smallest time. The allocated bytes come from
    /// that same round and are no median of their own.
    /// </summary>
    private static Figure Median(Figure[] figures) => figures.OrderBy(figure => figure.Milliseconds).ElementAt(figures.Length / 2);

    private static string Describe(string name, Figure figure) =>
        Invariant($"{name,-44} {figure.Milliseconds * 1000:F2} us of processor time, {figure.BytesPerOperation:F0} B allocated");

    private static string Invariant(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);
}
