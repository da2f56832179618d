using System.Diagnostics;
using System.Globalization;

namespace Game;

/// <summary>Measures for the developer log how long the way to the sign-in takes, and how smoothly the bar moves over it.</summary>
internal sealed class LoginPace
{
    private readonly long _begin = Stopwatch.GetTimestamp();
    private long _frame;
    private TimeSpan _longest;
    private bool _isReading;

    /// <param name="step">What the frame that begins now works on.</param>
    public void BeginFrame(LoginSequence step)
    {
        var now = Stopwatch.GetTimestamp();
        if (_isReading && Stopwatch.GetElapsedTime(_frame, now) is var frame && frame > _longest) _longest = frame;
        (_frame, _isReading) = (now, step == LoginSequence.ReadTables);
    }

    public void Tell() => Log.Info(string.Create(CultureInfo.InvariantCulture,
        $"The sign-in is ready after {Stopwatch.GetElapsedTime(_begin).TotalSeconds:0.0} s; the longest frame with the tables took {_longest.TotalMilliseconds:0} ms."));
}
