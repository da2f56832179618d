using TBL.WorldMap;
using UIExtension;

namespace Game;

/// <summary>One of the times of a week at which a zone may be entered.</summary>
internal readonly record struct OpeningWindow(DayOfWeek Day, DateTime Opens, DateTime Closes)
{
    private const int Sunday = 54011010, TextsADay = 10, WithinOneDay = 54011080, OverTwoDays = 54011090;

    /// <summary>The windows of the week, from Sunday to Saturday, in which a moment lies.</summary>
    public static IEnumerable<OpeningWindow> OfWeek(ZoneScheduler schedule, DateTime now) =>
        schedule.WindowsAround(now).Select(static window => new OpeningWindow(window.Opens.DayOfWeek, window.Opens, window.Closes));

    /// <summary>The first one that opens later.</summary>
    public static OpeningWindow After(ZoneScheduler schedule, DateTime now) =>
        OfWeek(schedule, now).Concat(OfWeek(schedule, now.AddDays(7))).Where(window => window.Opens > now).MinBy(static window => window.Opens);

    public bool Holds(DateTime now) => Opens <= now && now <= Closes;

    /// <summary>"Friday 22:00 to 24:00": the hour after midnight still belongs to the evening before.</summary>
    public string Describe()
    {
        var (lastDay, lastHour) = Closes.Hour == 0 ? (Closes.AddDays(-1).DayOfWeek, 24) : (Closes.DayOfWeek, Closes.Hour);
        return lastDay == Day
            ? TextExtension.GetText(WithinOneDay, NameOf(Day), $"{Opens.Hour:D2}", $"{Opens.Minute:D2}", $"{lastHour:D2}", $"{Closes.Minute:D2}")
            : TextExtension.GetText(
                OverTwoDays, NameOf(Day), $"{Opens.Hour:D2}", $"{Opens.Minute:D2}", NameOf(lastDay), $"{lastHour:D2}", $"{Closes.Minute:D2}");
    }

    private static string NameOf(DayOfWeek day) => TextExtension.GetText(Sunday + (int)day * TextsADay);
}
