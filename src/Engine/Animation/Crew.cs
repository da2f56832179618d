namespace Engine;

/// <summary>
/// A few threads that share out numbered pieces of one frame's work. Unlike the library's parallel loops it allocates nothing, so
/// it may run in every frame. Whoever has work done does his part and waits only for pieces that somebody has begun: on a busy machine
/// a helper may wake up long after all is done.
/// </summary>
internal sealed class Crew
{
    private const long Job = 1L << 32;

    private static readonly Lazy<Crew> s_shared = new(() => new Crew(Math.Clamp(Environment.ProcessorCount - 1, 1, 7)));

    private readonly SemaphoreSlim _work = new(0);
    private readonly ManualResetEventSlim _done = new();
    private readonly int _helpers;
    private Action<int>? _piece;
    private int _unfinished;
    private Exception? _error;

    /// <summary>The number of the job, and below it how many of its pieces nobody has taken yet.</summary>
    private long _left;

    private Crew(int helpers)
    {
        _helpers = helpers;
        for (var i = 0; i < helpers; i++) new Thread(Help) { IsBackground = true, Name = "Crew" }.Start();
    }

    public static Crew Shared => s_shared.Value;

    /// <summary>Does the pieces 0 to <paramref name="count"/> − 1 in any order and returns when all are done. One caller at a time.</summary>
    public void Do(int count, Action<int> piece)
    {
        if (count == 0) return;
        (_piece, _unfinished, _error) = (piece, count, null);
        _done.Reset();
        Interlocked.Exchange(ref _left, _left + Job + count);
        // Who was called before and has not come yet will come to this.
        if (Math.Min(_helpers, count - 1) - _work.CurrentCount is > 0 and var missing) _work.Release(missing);
        Work();
        _done.Wait();
        _piece = null;
        if (_error is { } error) throw new AggregateException(error);
    }

    private void Help()
    {
        while (true)
        {
            _work.Wait();
            Work();
        }
    }

    private void Work()
    {
        while (Volatile.Read(ref _left) is var left && (int)left is > 0 and var number)
        {
            var piece = _piece;
            // Somebody else took it, or the job is over by now.
            if (Interlocked.CompareExchange(ref _left, left - 1, left) != left) continue;
            try
            {
                piece!(number - 1);
            }
            catch (Exception error)
            {
                _error = error;
            }
            if (Interlocked.Decrement(ref _unfinished) == 0) _done.Set();
        }
    }
}
