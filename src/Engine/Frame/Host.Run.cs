using System.Diagnostics;

namespace Engine;

public sealed partial class Host
{
    // A tap may be shorter than a slow frame: the system is asked more often than frames are drawn.
    private const double LongestSleep = 0.004;

    private long _frameDue = Stopwatch.GetTimestamp();
    private bool _quitting;

    /// <summary>How long the last frame's picture kept on being drawn while the next frame was awaited.</summary>
    private TimeSpan _finishing;

    /// <summary>How long this frame waited for the last one's picture.</summary>
    private TimeSpan _showing;

    /// <summary>Ends <see cref="Run"/> after this frame.</summary>
    public void Quit() => _quitting = true;

    /// <summary>Runs frames at their pace until the window is closed, <see cref="Quit"/> is called or so many were run.</summary>
    public void Run(long frames = long.MaxValue)
    {
        _frameDue = Stopwatch.GetTimestamp();
        while (!_quitting && !Settings.Window.CloseRequested && frames-- > 0) Tick(AwaitFrame());
    }

    /// <summary>To be called before anything is drawn to the window.</summary>
    internal void ShowLastPicture()
    {
        var began = Stopwatch.GetTimestamp();
        Settings.Window.Show();
        _showing = Stopwatch.GetElapsedTime(began);
    }

    /// <summary>Waits until a frame is due and tells how many ticks it spans.</summary>
    private int AwaitFrame()
    {
        Settings.Window.VerticalSync = Clock.VerticalSyncCount > 0;
        var early = Clock.DueAfter - Elapsed();
        // With vertical sync the screen sets the pace: waiting for the last bit would miss a whole picture.
        if (early > (Clock.VerticalSyncCount > 0 ? Clock.SnapSeconds : 0))
        {
            var due = Clock.DueAfter;
            for (; early > 0; early = due - Elapsed())
            {
                var began = Stopwatch.GetTimestamp();
                if (Settings.Window.Rest(Math.Min(early, LongestSleep))) _finishing += Stopwatch.GetElapsedTime(began);
                Settings.Window.Poll();
            }
            // Counted from when it was due, so that the sleep's lateness does not add up.
            _frameDue += (long)(due * Stopwatch.Frequency);
            return Clock.TicksDue(due);
        }

        var elapsed = Elapsed();
        _frameDue = Stopwatch.GetTimestamp();
        return Math.Max(1, Clock.TicksDue(elapsed));

        double Elapsed() => Stopwatch.GetElapsedTime(_frameDue).TotalSeconds;
    }
}
