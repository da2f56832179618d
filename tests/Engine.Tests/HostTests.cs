/*
 * Checks the host's own loop against real time, and the signals it sends when focus, minimizing or
 * closing change. The first test compares Clock with a Stopwatch while a Worker slows the frames;
 * the second drives a NullWindow and writes what it hears into one list, whose order is the
 * result.
 */
using System.Diagnostics;
using Engine.Backend.Null;

namespace Engine.Tests;

public sealed class HostTests : HeadlessHost
{
    /// <summary>
    /// In seconds; a gap of 0.25 between two frames therefore adds 0.15 to the lost time.
    /// </summary>
    private const double LongestFrame = 0.1;

    [Theory]
    [InlineData(60, 0)]
    [InlineData(20, 0)]
    [InlineData(60, 40)]
    public void TheRunningLoopKeepsUpWithRealTime(int frameRate, int work)
    {
        Clock.TargetFrameRate = frameRate;
        new SceneObject("Work").AddComponent<Worker>().Milliseconds = work;
        // Frames that a busy machine holds up longer than a frame can span are left out.
        var (lost, last) = (0.0, Stopwatch.GetTimestamp());
        Host.FrameEnded += _ =>
        {
            lost += Math.Max(0, Stopwatch.GetElapsedTime(last).TotalSeconds - LongestFrame);
            last = Stopwatch.GetTimestamp();
        };
        var start = Stopwatch.StartNew();
        // About half a second's worth of frames: 30 at a rate of 60, 10 at a rate of 20.
        Host.Run(frameRate / 2);

        // The lost time stands on both sides of the upper bound and cancels out, so the clock may
        // lead by 0.06 at most, however slow the machine is.
        Assert.InRange(Clock.UnscaledTime - start.Elapsed.TotalSeconds + lost, -0.25, 0.06 + lost);
    }

    [Fact]
    public void SignalsTellEachChangeOnceAndTheEndBeforeObjectsGo()
    {
        var window = (NullWindow)Host.Settings.Window;
        var heard = new List<string>();
        var lasting = new SceneObject("Lasting");
        Signals.Focused += focused => heard.Add($"focused {focused}");
        Signals.Paused += paused => heard.Add($"paused {paused}");
        // Subscribed before the listener that records, so its exception would keep "quitting" out
        // of the list if it were let through.
        Signals.Quitting += () => throw new InvalidOperationException("must not stop the next listener");
        Signals.Quitting += () => heard.Add($"quitting {lasting == true}");
        Frames(2);
        window.Focused = false;
        window.Minimized = true;
        Frames(2);
        window.Focused = true;
        Frames(1);
        window.CloseRequested = true;
        Host.Run();
        Host.Dispose();

        Assert.Equal(["focused False", "paused True", "focused True", "quitting True"], heard);
        Assert.False(lasting);
    }

    private sealed class Worker : Component
    {
        public int Milliseconds { get; set; }

        protected override void OnFrame() => Thread.Sleep(Milliseconds);
    }
}
