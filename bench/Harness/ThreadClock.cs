using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Bench;

/// <summary>The time for which this thread has really run: on a busy machine what others take from it does not count.</summary>
internal static class ThreadClock
{
    private const int ThisThread = 3;

    public static double Milliseconds
    {
        get
        {
            if (!OperatingSystem.IsLinux()) return Stopwatch.GetTimestamp() * 1000.0 / Stopwatch.Frequency;
            _ = clock_gettime(ThisThread, out var time);
            return time.Seconds * 1000.0 + time.Nanoseconds / 1_000_000.0;
        }
    }

    [DllImport("libc")]
    private static extern int clock_gettime(int clock, out Time time);

    private readonly struct Time
    {
        public readonly long Seconds, Nanoseconds;
    }
}
