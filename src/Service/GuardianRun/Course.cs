using TBL.GuardianRun;

namespace Service;

/// <summary>How a guardian runs a race: in which form it is, and where it stops to look at something.</summary>
internal sealed class Course
{
    /// <summary>How much a day's form changes a runner's speed.</summary>
    private const float Form = 0.07f;

    /// <summary>Metres of the whole way, there and back.</summary>
    private const float Way = 176;

    private readonly float _seconds, _sway;
    private readonly int _waves;
    private readonly List<(float From, float Length)> _rests = [];

    public Course(GuardianRunSequence row, Random random)
    {
        for (var i = 0; i < Math.Min(row.RelaxEventTime.Length, row.RelaxEventLength.Length); i++)
            if (row.RelaxEventLength[i] > 0 && random.Next(2) == 0) _rests.Add((row.RelaxEventTime[i], row.RelaxEventLength[i]));
        _seconds = Way / (row.RunSpeed * (1 + Form * (random.NextSingle() * 2 - 1)));
        (_sway, _waves) = (random.NextSingle() - 0.5f, random.Next(1, 4));
        Time = _seconds + _rests.Sum(static rest => rest.Length);
    }

    /// <summary>Seconds until it is back.</summary>
    public float Time { get; }

    /// <summary>How much of the way lies behind it after so many seconds. Now it leads, now another.</summary>
    public float ProgressAt(float seconds)
    {
        var running = seconds;
        foreach (var (from, length) in _rests) running -= Math.Clamp(seconds - from, 0, length);
        var part = Math.Clamp(running / _seconds, 0, 1);
        var turns = MathF.Tau * _waves;
        return part + _sway * MathF.Sin(turns * part) / turns;
    }
}
