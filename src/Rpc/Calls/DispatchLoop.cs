namespace ZozivuVIR;

/// <summary>
/// The main thread of a program without frames, such as a server: runs what other threads post, one at a time, in the order in
/// which it was posted.
/// </summary>
public sealed class DispatchLoop : SynchronizationContext
{
    private const int MostKept = 16384;

    private readonly object _gate = new();
    private List<(SendOrPostCallback Callback, object? State)> _posted = [], _running = [];
    private bool _isEnding;

    /// <summary>
    /// Makes the calling thread the main thread, to which all received work goes, until <paramref name="program"/> ends.
    /// </summary>
    public static void Run(Func<Task> program)
    {
        var earlier = Current;
        var loop = new DispatchLoop();
        SetSynchronizationContext(loop);
        GameThreadJobWorker.s_syncContext = loop;
        try
        {
            var running = program();
            running.ContinueWith(_ => loop.End(), TaskScheduler.Default);
            loop.RunPosted();
            running.GetAwaiter().GetResult();
        }
        finally
        {
            GameThreadJobWorker.s_syncContext = null;
            SetSynchronizationContext(earlier);
        }
    }

    public override void Post(SendOrPostCallback d, object? state)
    {
        lock (_gate)
        {
            _posted.Add((d, state));
            if (_posted.Count == 1) Monitor.Pulse(_gate);
        }
    }

    public override SynchronizationContext CreateCopy() => this;

    private void End()
    {
        lock (_gate)
        {
            _isEnding = true;
            Monitor.Pulse(_gate);
        }
    }

    private void RunPosted()
    {
        while (TakePosted())
        {
            foreach (var (callback, state) in _running) Run(callback, state);
            _running.Clear();
            if (_running.Capacity > MostKept) _running.Capacity = MostKept;
        }
    }

    private static void Run(SendOrPostCallback callback, object? state)
    {
        try
        {
            callback(state);
        }
        catch (Exception exception)
        {
            GameThreadJobWorker.Log.Error("Posted work failed", exception);
        }
    }

    private bool TakePosted()
    {
        lock (_gate)
        {
            while (_posted.Count == 0)
            {
                if (_isEnding) return false;
                Monitor.Wait(_gate);
            }
            (_posted, _running) = (_running, _posted);
            return true;
        }
    }
}
