using Engine;

namespace Client;

/// <summary>
/// Halts the program between two questions of a test, so that nothing changes between what the test is told and what it does then. Frames
/// that are run one by one span the most ticks that a frame can, so that two programs that take turns keep the same time, however busy the
/// machine is.
/// </summary>
internal sealed class Brake(MainThread mainThread)
{
    private static readonly TimeSpan s_longestFrame = TimeSpan.FromMilliseconds(100);

    private TaskCompletionSource? _released;

    /// <summary>Halts the program at the beginning of its next frame, and tells what is to be seen there.</summary>
    /// <param name="forWholeFrame">For programs that take turns.</param>
    public string HaltInNextFrame(Func<string> look, bool forWholeFrame = false)
    {
        var (seen, released) = (new TaskCompletionSource<string>(), new TaskCompletionSource());
        mainThread.Post(_ =>
        {
            seen.SetResult(look());
            Task.WaitAll(released.Task, forWholeFrame ? Task.Delay(s_longestFrame) : Task.CompletedTask);
        }, null);
        Release();
        _released = released;
        return seen.Task.Result;
    }

    public void Release() => _released?.TrySetResult();
}
