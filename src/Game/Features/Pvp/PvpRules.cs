using TBL.Pvp;

namespace Game;

/// <summary>What the battles between players have in common outside of the fight.</summary>
internal static class PvpRules
{
    private const int ClosedPopup = 100656;

    private static readonly DateTime s_noSeasonEnd = new(2050, 1, 1);

    /// <summary>False while ranks are counted; the player is told then.</summary>
    public static bool CheckMaintenance(TimeSpan start, TimeSpan end, Action? okButton)
    {
        if (!new CountingTime(start, end).Holds(NetworkDevice.Now)) return true;
        Global.UIManager.OpenMsgPopup(ClosedPopup, okButton, okButton, start.Hours, start.Minutes, end.Hours, end.Minutes);
        return false;
    }

    public static T? SeasonOf<T>(T[] rows) where T : class, ISeasonRow =>
        Seasons.At(rows, Global.NetworkDevice.GetOutGameServer().Value?.NationalCode ?? 0, NetworkDevice.Now);

    /// <summary>When a season ends for the player: as soon as the day's ranks are counted.</summary>
    public static DateTime EndOf(ISeasonRow? season, TimeSpan? countingStart) => season is null ? s_noSeasonEnd : season.End + (countingStart ?? TimeSpan.Zero);
}
