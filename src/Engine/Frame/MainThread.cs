namespace Engine;

/// <summary>
/// The main thread's queue: any thread posts, jobs run first in, first out, once a frame and while scenes load. Awaits begun on
/// the main thread resume there; a task completed there continues inline, so that replies and pushes keep their order.
/// </summary>
public sealed class MainThread : SynchronizationContext
{
    private const int MostKept = 16384;

    private readonly Lock _lock = new();
    private readonly Thread _thread = Thread.CurrentThread;
    private List<(SendOrPostCallback Job, object? State)> _posted = [];
    private List<(SendOrPostCallback Job, object? State)> _running = [];
    private bool _restWaits;

    public bool IsCurrent => Thread.CurrentThread == _thread;

    public override void Post(SendOrPostCallback job, object? state)
    {
        lock (_lock) _posted.Add((job, state));
    }

    /// <summary>Runs the job at once on the main thread, and waits for it from any other.</summary>
    public override void Send(SendOrPostCallback job, object? state)
    {
        if (IsCurrent)
        {
            job(state);
            return;
        }
        using var done = new ManualResetEventSlim();
        Post(_ =>
        {
            try
            {
                job(state);
            }
            finally
            {
                done.Set();
            }
        }, null);
        done.Wait();
    }

    public override SynchronizationContext CreateCopy() => this;

    /// <summary>Leaves the jobs behind the present one to the next frame. A scene that has just come hears nobody yet.</summary>
    internal void LetRestWait() => _restWaits = true;

    /// <summary>Runs what was posted before this call; what the jobs post themselves waits for the next one.</summary>
    internal void Drain()
    {
        lock (_lock) (_posted, _running) = (_running, _posted);
        _restWaits = false;
        var done = 0;
        while (done < _running.Count && !_restWaits)
        {
            var (job, state) = _running[done++];
            try
            {
                job(state);
            }
            catch (Exception error)
            {
                Log.Exception(error);
            }
        }
        if (done < _running.Count)
            lock (_lock) _posted.InsertRange(0, _running[done..]);
        _running.Clear();
        if (_running.Capacity > MostKept) _running.Capacity = MostKept;
    }
}
