namespace Service;

/// <summary>How the races of a day went. Each is decided when nobody can stake on it any more, so that nobody knows a winner before.</summary>
[Wire(0x52444159)]
internal sealed partial class RaceDay : Record
{
    /// <summary>Whoever asks later what came of a stake gets a race of his own.</summary>
    private const int DaysKept = 30;

    /// <summary>As races name it.</summary>
    [Key] public int date;

    /// <summary>A number for each race, in their order, from which its course follows.</summary>
    public List<int> draws;

    /// <summary>The numbers of a day's races up to this one, which has started.</summary>
    public static List<int> DrawUpTo(Deed deed, Race race)
    {
        var days = deed.Service.RaceDays;
        if (deed.Touch(days, (ulong)race.Date) is not { } day)
        {
            foreach (var old in days.All.Where(old => old.date < Race.DateOf(deed.Now.AddDays(-DaysKept))).ToArray()) deed.Remove(days, (ulong)old.date);
            deed.Add(days, (ulong)race.Date, day = new RaceDay { date = race.Date, draws = [] });
        }
        while (day.draws.Count < race.Index) day.draws.Add(deed.Random.Next());
        return day.draws;
    }

    /// <summary>After clocks were set back a race that is still to come may have been seen already. It will go otherwise.</summary>
    public static void Forget(Deed deed, Race race)
    {
        if (deed.Service.RaceDays.Find((ulong)race.Date)?.draws.Count >= race.Index && deed.Touch(deed.Service.RaceDays, (ulong)race.Date) is { } day)
            day.draws.RemoveRange(race.Index - 1, day.draws.Count - race.Index + 1);
    }
}
