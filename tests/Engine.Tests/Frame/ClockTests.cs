/*
 * Checks how the clock turns the time between screen refreshes into whole ticks of 1/60 s, and how
 * the time scale acts on physics and game time.
 */
namespace Engine.Tests.Frame;

public sealed class ClockTests : HeadlessHost
{
    /// <summary>
    /// 600 refreshes of 6.94 ms last 4.16 s, which is 250 ticks. A stall of 400 ms would be 24
    /// ticks but is held at 6, so 600 of them give 3600.
    /// </summary>
    [Theory]
    [InlineData(60, 16.68, 1, 600)] // a screen of 59.94 Hz
    [InlineData(60, 6.94, 1, 250)] // 144 Hz: not every refresh is a frame
    [InlineData(60, 25, 1, 900)]
    [InlineData(20, 50, 3, 1800)]
    [InlineData(60, 400, 6, 3600)] // a stall does not make up for all it missed
    public void FramesSpanWholeTicks(int target, double refreshMilliseconds, int leastTicks, int ticksOf600Refreshes)
    {
        Clock.TargetFrameRate = target;
        var total = 0;
        double since = 0;
        for (var i = 0; i < 600; i++)
        {
            since += refreshMilliseconds / 1000;
            var ticks = Clock.TicksDue(since);
            // No tick is due yet, so the time is kept and grows until the next refresh.
            if (ticks == 0) continue;
            Assert.InRange(ticks, leastTicks, 6);
            total += ticks;
            since = 0;
        }
        Assert.Equal(ticksOf600Refreshes, total, 3.0);
    }

    [Theory]
    [InlineData(1, 60, 1)]
    [InlineData(0.5f, 30, 0.5)]
    [InlineData(0, 0, 0)]
    public void TheTimeScaleSlowsPhysicsAndGameTimeButNoFrames(float scale, int physicsTicks, double gameSeconds)
    {
        var ticker = new SceneObject().AddComponent<Ticker>();
        Clock.TimeScale = scale;
        Frames(60);
        Assert.Equal((physicsTicks, 60), (ticker.PhysicsTicks, ticker.Frames));
        Assert.Equal(gameSeconds, Clock.GameTime, 3);
        Assert.Equal(1, Clock.UnscaledTime, 3);
        Assert.Equal(scale / 60, ticker.FrameDelta, 5);
        // At scale 0 no physics tick runs, so there is no delta to compare. At 0.5 the ticks
        // become fewer, not shorter.
        if (physicsTicks > 0) Assert.Equal(1f / 60, ticker.PhysicsDelta, 5);
    }
}
