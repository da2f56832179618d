namespace ZozivuVIR;

/// <summary>
/// The one bridge from the threads that receive to the main thread, where all servants and callers run. Jobs run one at a time
/// in the order in which they were added.
/// </summary>
public static class GameThreadJobWorker
{
    /// <summary>What a busy moment needs; the jobs of a burst are not kept.</summary>
    private const int MostFree = 256;

    private static readonly SendOrPostCallback s_process = static job => ((GameThreadJob)job!).Process();
    private static readonly Stack<GameThreadJob> s_free = [];

    /// <summary>Leads to the main thread; until the program sets it, added jobs are dropped.</summary>
    public static SynchronizationContext? s_syncContext { get; set; }

    internal static Logger Log { get; } = new("GameThreadJobWorker");

    /// <summary>Runs an exception handler on the main thread.</summary>
    public static void AddExceptionJob(Action<Exception> action, Exception exception) =>
        AddJob(Rent().For(GameWorkType.Exception, action, exception));

    internal static void AddHeartBeatJob(IConnectionCallback callback) => AddJob(Rent().For(GameWorkType.HeartBeat, callback));

    internal static void AddClosedJob(IConnectionCallback callback) => AddJob(Rent().For(GameWorkType.Closed, callback));

    /// <summary>Tells the owner of an acceptor about one of its connections.</summary>
    internal static void AddInvokeActionJob(Action<Transceiver> action, Transceiver connection) =>
        AddJob(Rent().For(GameWorkType.InvokeAction, action, connection));

    internal static void AddJob(GameThreadJob job)
    {
        if (s_syncContext is { } context) context.Post(s_process, job);
        else Return(job);
    }

    internal static GameThreadJob Rent()
    {
        lock (s_free)
            if (s_free.TryPop(out var job)) return job;
        return new GameThreadJob();
    }

    internal static void Return(GameThreadJob job)
    {
        job.Clear();
        lock (s_free)
            if (s_free.Count < MostFree) s_free.Push(job);
    }
}
