using System.Diagnostics;

namespace ZozivuVIR;

/// <summary>
/// The root of the runtime: owns the object adapters and the one thread that sends what all their connections have gathered,
/// once per period.
/// </summary>
public sealed class Communicator
{
    private readonly ManualResetEventSlim _destroyed = new();
    private readonly AutoResetEvent _due = new(false);
    private readonly List<ObjectAdapter> _adapters = [];

    public Communicator(int batchedSendTime, bool usingCompress, string logPrefixName)
    {
        BatchedSendTime = batchedSendTime;
        UsingCompress = usingCompress;
        LogPrefixName = logPrefixName;
        new Thread(SendLoop) { IsBackground = true, Name = "Rpc send" }.Start();
    }

    /// <summary>Milliseconds between two flushes; a new value counts from the next one on.</summary>
    public int BatchedSendTime { get; set; }

    /// <summary>Whether peers may send compressed messages.</summary>
    public bool UsingCompress { get; }

    /// <summary>Stands before the name of every log line, to tell communicators apart.</summary>
    public string LogPrefixName { get; }

    /// <summary>How often accepted peers are asked whether they are alive.</summary>
    public TimeSpan PingInterval { get; set; } = TimeSpan.FromSeconds(5);

    /// <summary>How long a peer may be silent before its connection is closed.</summary>
    public TimeSpan SilenceLimit { get; set; } = TimeSpan.FromSeconds(60);

    /// <summary>For the peers of adapters that are created from now on.</summary>
    public PeerLimits Limits { get; set; } = new();

    /// <summary>Creates an adapter; it listens when its endpoint names a host and a port.</summary>
    public ObjectAdapter CreateObjectAdapter(string endpoints) => CreateObjectAdapterWithEndpoints(endpoints, null, null);

    /// <summary>As <see cref="CreateObjectAdapter"/>, with callbacks for the connections that it accepts and loses, run on the main thread.</summary>
    public ObjectAdapter CreateObjectAdapterWithEndpoints(string endpoints, Action<Transceiver>? connected, Action<Transceiver>? closed)
    {
        var adapter = new ObjectAdapter(this, new Endpoint(endpoints), connected, closed);
        lock (_adapters) _adapters.Add(adapter);
        return adapter;
    }

    /// <summary>Closes every adapter with its connections; the send thread ends after its current period.</summary>
    public void Destroy()
    {
        if (_destroyed.IsSet) return;
        _destroyed.Set();
        _due.Set();
        foreach (var adapter in Adapters()) adapter.Dispose();
    }

    /// <summary>Blocks until the communicator is destroyed.</summary>
    public void waitForShutdown() => _destroyed.Wait();

    /// <summary>Sends what has gathered now, not at the end of the period.</summary>
    public void SendNow() => _due.Set();

    private void SendLoop()
    {
        var sincePing = Stopwatch.StartNew();
        while (!_destroyed.IsSet)
        {
            _due.WaitOne(Math.Max(1, BatchedSendTime));
            var isPingDue = sincePing.Elapsed >= PingInterval;
            if (isPingDue) sincePing.Restart();
            foreach (var adapter in Adapters())
            {
                if (isPingDue) adapter.CheckPeers(SilenceLimit);
                adapter.Send();
            }
        }
    }

    private ObjectAdapter[] Adapters()
    {
        lock (_adapters) return [.. _adapters];
    }
}
