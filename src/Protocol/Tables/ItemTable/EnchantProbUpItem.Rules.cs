namespace TBL.ItemTable;

public sealed partial class EnchantProbUpItem
{
    /// <summary>The lucky hours that go on at a time, or none.</summary>
    public static (TimeSpan Start, TimeSpan End)? FindLuckyHours(DateTime now)
    {
        if (Array_ is not [var row, ..]) return null;
        var (today, time) = ((eDayOfWeek)((int)now.DayOfWeek + 1), new TimeSpan(now.Hour, now.Minute, now.Second));
        for (var i = 0; i < row.SpecialProbUpDay.Length; i++)
            if (row.SpecialProbUpDay[i] == today && row.StartTime[i] <= time && time < row.EndTime[i]) return (row.StartTime[i], row.EndTime[i]);
        return null;
    }

    /// <summary>What the hour adds to every chance.</summary>
    public static float GetLuck(DateTime now) => FindLuckyHours(now) is null ? 0 : Array_[0].OverrideSuccessProb;
}
