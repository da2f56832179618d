using Engine;

namespace Client;

/// <summary>
/// Lets a test run the program frame by frame. Every such frame spans the most ticks that a frame can, so that two programs that take
/// turns keep the same time, however busy the machine is.
/// </summary>
internal sealed class Brake(MainThread mainThread)
{
    private static readonly TimeSpan s_longestFrame = TimeSpan.FromMilliseconds(100);

    private TaskCompletionSource? _released;

    /// <summary>Halts the program at the beginning of its next frame, and tells what is to be seen there.</summary>
    public string HaltInNextFrame(Func<string> look)
    {
        var (seen, released) = (new TaskCompletionSource<string>(), new TaskCompletionSource());
        mainThread.Post(_ =>
        {
            seen.SetResult(look());
            Task.WaitAll(released.Task, Task.Delay(s_longestFrame));
        }, null);
        Release();
        _released = released;
        return seen.Task.Result;
    }

    public void Release() => _released?.TrySetResult();
}
