using DB.account;
using TBL.ItemTable;

namespace Game;

public sealed partial class IngameSetting
{
    /// <summary>When somebody last asked who tells of lucky hours; frames may skip their first second.</summary>
    private DateTime _watchedLuckAt;

    /// <summary>Whether a timed game mode is open now: on its days, in one of its windows, the last hour excluded.</summary>
    public bool IsGameModeActivate(int gameModeId)
    {
        var now = NetworkDevice.Now;
        var mode = FindGameMode(gameModeId);
        if (mode is not { is_active: true } || now < mode.start_date || now > mode.end_date) return false;
        var windows = Math.Min(mode.start_hours?.Length ?? 0, mode.end_hours?.Length ?? 0);
        for (var i = 0; i < windows; i++)
        {
            var (start, end) = (mode.start_hours![i], mode.end_hours![i]);
            if (start >= 0 && end >= 0 && now.TimeOfDay >= TimeSpan.FromHours(start) && now.TimeOfDay < TimeSpan.FromHours(end)) return true;
        }
        return false;
    }

    /// <summary>Whether enchanting succeeds more often now.</summary>
    /// <param name="showPopup_">Tells the player once when a window has opened since the last time, or opens in this second.</param>
    public bool IsForgeEnchantProbUpEventTime(bool showPopup_)
    {
        var (before, now) = (_watchedLuckAt, NetworkDevice.Now);
        if (showPopup_) _watchedLuckAt = now;
        if (EnchantProbUpItem.FindLuckyHours(now) is not var (start, end)) return false;
        if (showPopup_ && HasOpened(now.Date + start, before, now) && TBL.ConstTable.Const.Map_.TryGetValue(eConstValue.Enchant_Evnet_Alarm_MessagePopup, out var popup))
            Global.UIManager.OpenMsgPopup((int)popup.Value, null, null, start.Hours, start.Minutes, end.Hours, end.Minutes);
        return true;
    }

    private static bool HasOpened(DateTime opening, DateTime before, DateTime now)
    {
        var hasWatched = before != default && before <= now;
        return hasWatched ? before < opening : now < opening.AddSeconds(1);
    }

    /// <summary>Buttons ask in every frame, so this takes no memory.</summary>
    private t_game_mode? FindGameMode(int gameModeId)
    {
        foreach (var mode in GameModeActivate)
            if (mode.game_mode_id == gameModeId) return mode;
        return null;
    }
}
