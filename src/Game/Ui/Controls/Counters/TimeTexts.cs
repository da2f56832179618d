using UIExtension;

namespace Game;

/// <summary>
/// The words that tell a time by its largest unit. Each gets its own unit and all smaller ones as numbers: <c>{0}:{1:00}</c>. Without a
/// word for days, 25 hours stay 25 hours.
/// </summary>
/// <param name="Over">What is shown when no time is left.</param>
public readonly record struct TimeTexts(int Days = 0, int Hours = 0, int Minutes = 0, int Seconds = 0, int Over = 0)
{
    public string Write(TimeSpan time)
    {
        if (time <= TimeSpan.Zero)
        {
            if (Over > 0) return TextExtension.GetText(Over);
            time = TimeSpan.Zero;
        }
        // The smallest word also tells what is less than one of its unit.
        if (Days > 0 && (time.TotalDays >= 1 || (Hours | Minutes | Seconds) == 0)) return Fill(Days, (int)time.TotalDays, time.Hours, time.Minutes, time.Seconds);
        if (Hours > 0 && (time.TotalHours >= 1 || (Minutes | Seconds) == 0)) return Fill(Hours, (int)time.TotalHours, time.Minutes, time.Seconds);
        if (Minutes > 0 && (time.TotalMinutes >= 1 || Seconds == 0)) return Fill(Minutes, (int)time.TotalMinutes, time.Seconds);
        return Fill(Seconds, (int)time.TotalSeconds);
    }

    private static string Fill(int text, params object[] numbers) => TextExtension.GetText(text, numbers);
}
