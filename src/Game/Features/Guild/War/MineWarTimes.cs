using TBL.GuildTable;

namespace Game;

/// <summary>The hours of a mine war, by the servers' clock.</summary>
internal static class MineWarTimes
{
    /// <summary>Without tables nothing lasts.</summary>
    private static readonly MineWarInfo s_none = new(0, 0, 0, default, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0);

    public static MineWarInfo Rules => MineWarInfo.Array_ is [var rules, ..] ? rules : s_none;

    /// <summary>Today's opening.</summary>
    public static DateTime Opening => NetworkDevice.Now.Date + Rules.OpenTime;

    /// <summary>Who has not come by then gives up.</summary>
    public static DateTime StartDeadline => Opening.AddSeconds(Rules.StartSurrenWaitTime);

    public static DateTime ScheduledEnd => Opening.AddSeconds(Rules.PlayTime);

    /// <summary>Minutes and seconds; hours only when there are any.</summary>
    public static string Text(TimeSpan left) =>
        left.Hours < 1 ? $"{left.Minutes:D2}:{left.Seconds:D2}" : $"{left.Hours:D2}:{left.Minutes:D2}:{left.Seconds:D2}";
}
