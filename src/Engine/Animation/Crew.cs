namespace Engine;

/// <summary>
/// A few threads that share out numbered pieces of one frame's work. Unlike the library's parallel loops it allocates nothing, so
/// it may run in every frame.
/// </summary>
internal sealed class Crew
{
    private static readonly Lazy<Crew> s_shared = new(() => new Crew(Math.Clamp(Environment.ProcessorCount - 1, 1, 7)));

    private readonly SemaphoreSlim _work = new(0);
    private readonly ManualResetEventSlim _done = new();
    private readonly int _helpers;
    private Action<int>? _piece;
    private int _count;
    private int _next;
    private int _busy;
    private Exception? _error;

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
        _piece = piece;
        _count = count;
        _next = 0;
        _error = null;
        var helpers = Math.Min(_helpers, count - 1);
        _busy = helpers;
        _done.Reset();
        if (helpers > 0) _work.Release(helpers);
        Work();
        if (helpers > 0) _done.Wait();
        _piece = null;
        if (_error is { } error) throw new AggregateException(error);
    }

    private void Help()
    {
        while (true)
        {
            _work.Wait();
            Work();
            if (Interlocked.Decrement(ref _busy) == 0) _done.Set();
        }
    }

    private void Work()
    {
        while (Interlocked.Increment(ref _next) - 1 is var number && number < _count)
        {
            try
            {
                _piece!(number);
            }
            catch (Exception error)
            {
                _error = error;
            }
        }
    }
}
