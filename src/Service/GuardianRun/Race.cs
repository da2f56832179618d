using MultiGame.GuardianRun;

using TBL.GuardianRun;

namespace Service;

/// <summary>
/// One of the day's races. Everything in it follows from its number, so it takes place whether somebody watches or not, and after a
/// restart of the service it is still the same.
/// </summary>
internal sealed class Race
{
    /// <summary>The runners are chosen; what was won in the last race is told meanwhile.</summary>
    private static readonly TimeSpan s_choosing = TimeSpan.FromSeconds(5);

    private Race(DateTime day, int index)
    {
        (Day, Index) = (day, index);
        Begin = day + (index - 1) * Cycle;
        Runners = Runner.LineUp(this);
    }

    public DateTime Day { get; }

    /// <summary>Counts from 1 each day.</summary>
    public int Index { get; }

    public DateTime Begin { get; }

    /// <summary>By lane.</summary>
    public Runner[] Runners { get; }

    public DateTime Start => Begin + s_choosing + Rules.WaitTime;

    public DateTime Finish => Start + Rules.RunTime;

    /// <summary>The day as records name it: 20261228.</summary>
    public int Date => Day.Year * 10000 + Day.Month * 100 + Day.Day;

    public static BaseValue Rules => BaseValue.Array_[0];

    private static TimeSpan Cycle => s_choosing + Rules.WaitTime + Rules.RunTime + Rules.RelaxTime;

    public static Race At(DateTime now) => new(now.Date, 1 + (int)((now - now.Date) / Cycle));

    public static Race Of(int date, int index) => new(new DateTime(date / 10000, date / 100 % 100, date % 100, 0, 0, 0, DateTimeKind.Utc), index);

    /// <summary>What goes on, and until when.</summary>
    public (eGuardianRunChannelState State, DateTime End) PhaseAt(DateTime now) =>
        now < Begin + s_choosing ? (eGuardianRunChannelState.SELECTING_RUNNERS, Begin + s_choosing)
        : now < Start ? (eGuardianRunChannelState.ENCOURAGEMENT, Start)
        : now < Finish ? (eGuardianRunChannelState.RUNNING, Finish)
        : (eGuardianRunChannelState.RUNNING_FINISHED, Begin + Cycle);

    public bool IsOn(DateTime now) => now >= Begin && now < Begin + Cycle && now.Date == Day;

    /// <summary>Which part of its races each guardian has won on this day before.</summary>
    public Dictionary<int, float> WinsBefore() => Enumerable.Range(1, Index - 1).Select(index => new Race(Day, index).Runners)
        .SelectMany(static runners => runners.Select(runner => (Guardian: runner.Row.GuardianID, Won: runner.Time <= runners.Min(static other => other.Time) ? 1f : 0)))
        .GroupBy(static run => run.Guardian, static run => run.Won).ToDictionary(static runs => runs.Key, static runs => runs.Average());

    public Runner? RunnerOf(int lane) => Runners.ElementAtOrDefault(lane);
}
