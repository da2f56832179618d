using MultiGame.GuardianRun;
using TBL.GuardianRun;

namespace Service;

/// <summary>
/// One of the day's races. Who runs and when follows from its number, so it takes place whether somebody watches or not. How it goes
/// is kept by its <see cref="RaceDay"/>.
/// </summary>
internal sealed class Race
{
    /// <summary>The runners are chosen; what was won in the last race is told meanwhile.</summary>
    private static readonly TimeSpan s_choosing = TimeSpan.FromSeconds(5);

    private Race(DateTime day, int index)
    {
        (Day, Index) = (day, index);
        Begin = day + (index - 1) * Cycle;
        Runners = Runner.LineUp(Date, index);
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
    public int Date => DateOf(Day);

    public static BaseValue Rules => BaseValue.Array_[0];

    private static TimeSpan Cycle => s_choosing + Rules.WaitTime + Rules.RunTime + Rules.RelaxTime;

    public static int DateOf(DateTime day) => day.Year * 10000 + day.Month * 100 + day.Day;

    public static Race At(DateTime now) => new(now.Date, 1 + (int)((now - now.Date) / Cycle));

    public static Race Of(int date, int index) => new(new DateTime(date / 10000, date / 100 % 100, date % 100, 0, 0, 0, DateTimeKind.Utc), index);

    /// <summary>What goes on, and until when.</summary>
    public (eGuardianRunChannelState State, DateTime End) PhaseAt(DateTime now) =>
        now < Begin + s_choosing ? (eGuardianRunChannelState.SELECTING_RUNNERS, Begin + s_choosing)
        : now < Start ? (eGuardianRunChannelState.ENCOURAGEMENT, Start)
        : now < Finish ? (eGuardianRunChannelState.RUNNING, Finish)
        : (eGuardianRunChannelState.RUNNING_FINISHED, Begin + Cycle);

    public bool IsOn(DateTime now) => now >= Begin && now < Begin + Cycle && now.Date == Day;

    /// <summary>How everybody runs, by lane; once the race has started.</summary>
    public Course[] Run(Deed deed) => Run(RaceDay.DrawUpTo(deed, this)[Index - 1]);

    /// <summary>Which part of its races each guardian has won on this day before.</summary>
    public Dictionary<int, float> WinsBefore(Deed deed)
    {
        if (Index == 1) return [];
        var draws = RaceDay.DrawUpTo(deed, new Race(Day, Index - 1));
        return Enumerable.Range(1, Index - 1).Select(index => new Race(Day, index)).SelectMany(race =>
        {
            var courses = race.Run(draws[race.Index - 1]);
            return race.Runners.Select(runner => (Guardian: runner.Row.GuardianID, Won: PlaceOf(runner.Lane, courses) == 1 ? 1f : 0));
        }).GroupBy(static run => run.Guardian, static run => run.Won).ToDictionary(static runs => runs.Key, static runs => runs.Average());
    }

    /// <summary>Counts from 1.</summary>
    public static int PlaceOf(int lane, Course[] courses) => 1 + courses.Count(other => other.Time < courses[lane].Time);

    public Runner? RunnerOf(int lane) => Runners.ElementAtOrDefault(lane);

    private Course[] Run(int draw)
    {
        var random = new Random(draw);
        return Array.ConvertAll(Runners, runner => new Course(runner.Row, random));
    }
}
