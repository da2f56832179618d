using TBL.Pvp;
using UIExtension;

namespace Game;

/// <summary>What the battles between players have in common outside of the fight.</summary>
internal static class PvpRules
{
    private const int ClosedPopup = 100656, DaysAgo = 130224, HoursAgo = 130217, MinutesAgo = 130223;

    private static readonly DateTime s_noSeasonEnd = new(2050, 1, 1);

    /// <summary>False while ranks are counted; the player is told then.</summary>
    public static bool CheckMaintenance(TimeSpan start, TimeSpan end, Action? okButton)
    {
        if (!new CountingTime(start, end).Holds(NetworkDevice.Now)) return true;
        // What was asked before, one cannot have now.
        Global.UIManager.CloseAllMsgPopups(true);
        Global.UIManager.OpenMsgPopup(ClosedPopup, okButton, okButton, start.Hours, start.Minutes, end.Hours, end.Minutes);
        return false;
    }

    public static T? SeasonOf<T>(T[] rows) where T : class, ISeasonRow =>
        Seasons.At(rows, Global.NetworkDevice.GetOutGameServer().Value?.NationalCode ?? 0, NetworkDevice.Now);

    /// <summary>When a season ends for the player: as soon as the ranks of its last day are counted, which is just before it is over.</summary>
    public static DateTime EndOf(ISeasonRow? season, TimeSpan? countingStart) =>
        season is null ? s_noSeasonEnd : countingStart is { } start ? season.End.AddTicks(-1).Date + start : season.End;

    /// <summary>How long ago something was, by the largest unit.</summary>
    public static string TimeSpanToString(TimeSpan span) => span.Days >= 1 ? TextExtension.GetText(DaysAgo, span.Days)
        : span.Hours >= 1 ? TextExtension.GetText(HoursAgo, span.Hours) : TextExtension.GetText(MinutesAgo, Math.Max(1, span.Minutes));
}
