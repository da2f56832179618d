using System.Diagnostics;

namespace Engine;

/// <summary>
/// The frame's times, constant while it lasts. A frame spans whole ticks of 1/60 second, so that movement is even and tests
/// repeat exactly.
/// </summary>
public static class Clock
{
    public const float TickSeconds = 1f / 60;
    private const int MostTicks = 6;
    internal const double SnapSeconds = 0.002;

    private static long s_start = Stopwatch.GetTimestamp();
    private static double s_carried;
    private static bool s_inPhysics;
    private static float s_scaledDelta;
    private static float s_physicsCarried;

    public static long FrameNumber { get; private set; }

    /// <summary>Seconds that this frame spans, or this physics tick, inside one.</summary>
    public static float Delta => s_inPhysics ? TickSeconds : s_scaledDelta;

    public static float UnscaledDelta { get; private set; }

    /// <summary>An even-tempered delta for cameras.</summary>
    public static float SmoothDelta { get; private set; }

    /// <summary>Scaled seconds since the start.</summary>
    public static double GameTime { get; private set; }

    /// <summary>Unscaled seconds of all frames since the start.</summary>
    public static double UnscaledTime { get; private set; }

    /// <summary>Real seconds since the start, whatever the frames do.</summary>
    public static float RealTime => (float)Stopwatch.GetElapsedTime(s_start).TotalSeconds;

    /// <summary>0 stops physics, scaled waits and game time, while frames run on.</summary>
    public static float TimeScale { get; set; } = 1;

    /// <summary>60, 30 or 20 frames a second.</summary>
    public static int TargetFrameRate { get; set; } = 60;

    /// <summary>How many refreshes of a screen of 60 Hz a frame lasts at least; 0 does not wait for the screen.</summary>
    public static int VerticalSyncCount { get; set; }

    internal static int TicksAFrame => Math.Clamp(TargetFrameRate <= 0 ? 1 : 60 / TargetFrameRate, Math.Clamp(VerticalSyncCount, 1, MostTicks), MostTicks);

    /// <summary>Seconds after the last frame's beginning at which the next one is due.</summary>
    internal static double DueAfter => TicksAFrame / 60.0 - (s_carried > SnapSeconds ? s_carried : 0);

    /// <summary>
    /// How many whole ticks the next frame spans when it begins so many seconds after the last one, 0 when it is not due yet.
    /// Times close to whole ticks count as them, or a screen of 59.94 Hz would stutter; of all others the rest is carried on.
    /// </summary>
    internal static int TicksDue(double sinceLastFrame)
    {
        var whole = Math.Round(sinceLastFrame * 60) / 60;
        if (whole > 0 && Math.Abs(sinceLastFrame - whole) <= SnapSeconds) sinceLastFrame = whole;
        var total = s_carried + sinceLastFrame;
        var ticks = (int)(total * 60 + 0.001);
        if (ticks < TicksAFrame) return 0;
        s_carried = Math.Max(0, total - ticks / 60.0);
        return Math.Min(ticks, MostTicks);
    }

    /// <summary>
    /// How many physics ticks the frame has: as many as the scaled time fills, so that slow motion slows bodies too.
    /// </summary>
    internal static int PhysicsTicks(int frameTicks)
    {
        s_physicsCarried += frameTicks * TimeScale;
        var ticks = (int)(s_physicsCarried + 0.001f);
        s_physicsCarried -= ticks;
        return ticks;
    }

    /// <summary>True at a moment or after it, whatever adding up many frames has rounded away.</summary>
    internal static bool Reached(double now, double moment) => now >= moment - 0.0001;

    internal static void BeginFrame(int ticks)
    {
        FrameNumber++;
        UnscaledDelta = ticks * TickSeconds;
        s_scaledDelta = UnscaledDelta * TimeScale;
        SmoothDelta = SmoothDelta == 0 ? s_scaledDelta : SmoothDelta + (s_scaledDelta - SmoothDelta) * 0.2f;
        GameTime += s_scaledDelta;
        UnscaledTime += UnscaledDelta;
    }

    internal static void SetInPhysics(bool inside) => s_inPhysics = inside;

    internal static void Reset()
    {
        s_start = Stopwatch.GetTimestamp();
        s_carried = 0;
        s_inPhysics = false;
        s_scaledDelta = UnscaledDelta = SmoothDelta = s_physicsCarried = 0;
        GameTime = UnscaledTime = 0;
        FrameNumber = 0;
        TimeScale = 1;
        TargetFrameRate = 60;
        VerticalSyncCount = 0;
    }
}
