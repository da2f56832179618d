using DB;
using TBL.PvpHonorBattle;
using UIExtension;

namespace Game;

// When the honor battle is open, and how often the player has been there. The lobby, the mode page and the minimap ask.
public partial class PVPHonorGameManager
{
    private const string OpenColor = "<color=gold>{0}</color>", ClosedColor = "<color=danger>{0}</color>";

    private const int Window = 41000014, Monday = 41000015, Sunday = 41000021, OpenState = 41000022, ClosedState = 41000023;

    /// <summary>Counters of the honor battle among those of all modes.</summary>
    private const int Honor = (int)ePVPType.Honor;

    /// <summary>Whether the battle is open.</summary>
    /// <param name="schedule">The row of the day.</param>
    /// <param name="idx">The window that it is in, -1 for none.</param>
    public static bool IsHonorBattleTime(out Schedule? schedule, out int idx)
    {
        var now = NetworkDevice.Now;
        schedule = Array.Find(Schedule.Array_, day => day.DayOfWeek == (int)now.DayOfWeek);
        idx = -1;
        for (var i = 0; i < schedule?.Open.Length; i++)
        {
            if (!IsIn(schedule.Open[i], schedule.Close[i], now.Hour)) continue;
            idx = i;
            return true;
        }
        return false;
    }

    /// <summary>False while ranks are counted; the player is told then.</summary>
    public static bool CheckMaintenance(Action? okButton) =>
        GetBaseValue() is not { } rules || PvpRules.CheckMaintenance(rules.DailyStartTime, rules.DailyEndTime, okButton);

    /// <summary>Whether the next battle is near. Asked once a second, it announces it when the time has come.</summary>
    public static bool ShowNextHonorBattleAlarm()
    {
        var now = NetworkDevice.Now;
        if (BattleScheduleAlarm.Array_ is not [var first, ..] || Array.Find(Schedule.Array_, day => day.DayOfWeek == (int)now.DayOfWeek) is not { } schedule) return false;
        var next = Array.FindLastIndex(schedule.Close, close => close <= now.Hour) + 1;
        if (next >= schedule.Open.Length) return false;
        var left = TimeSpan.FromHours(schedule.Open[next]) - TimeSpan.FromSeconds((int)now.TimeOfDay.TotalSeconds);
        if (left < TimeSpan.Zero || left > first.StartLeftTime) return false;
        if (Ingame.TblGameMode is { UsableHonorBattleSchedulePopup: true } && Array.Find(BattleScheduleAlarm.Array_, row => row.StartLeftTime == left) is { } alarm)
            Global.UIManager.OpenMsgPopup(alarm.MessagePopupID, null, null, left.Minutes > 0 ? left.Minutes : left.Seconds);
        return true;
    }

    /// <summary>Whether it is open, and the windows around the present one.</summary>
    /// <param name="exportOddCount">So many windows at most; an odd number, so that one is in the middle.</param>
    public static (string State, string Windows) GetHonorBattleOpenString(ref int exportOddCount)
    {
        if (exportOddCount % 2 == 0) return ("", "");
        var isOpen = IsHonorBattleTime(out var schedule, out var current);
        var state = isOpen ? GetEnterColorString(TextExtension.GetText(OpenState)) : GetCloseColorString(TextExtension.GetText(ClosedState));
        if (schedule is null) return (state, "");
        var (hour, count) = (NetworkDevice.Now.Hour, schedule.Open.Length);
        var windows = schedule.Open.Select((open, i) => i == current ? GetEnterColorString(WindowText(open, schedule.Close[i])) : WindowText(open, schedule.Close[i]));
        if (count > exportOddCount)
        {
            var focus = isOpen ? current : Array.FindIndex(schedule.Open, open => open > hour);
            if (focus < 0) focus = count - 1;
            windows = windows.Skip(Math.Clamp(focus - exportOddCount / 2, 0, count - exportOddCount)).Take(exportOddCount);
        }
        return (state, string.Join(' ', windows));
    }

    /// <summary>The windows of the whole week, with the days that share them.</summary>
    public static List<(string Days, string Windows)> GetHonorBattleScheduleList()
    {
        var groups = new List<HonorBattleSchedule>();
        foreach (var row in Schedule.Array_)
        {
            if (groups.Find(group => group.openHourList.SequenceEqual(row.Open) && group.closeHourList.SequenceEqual(row.Close)) is not { } group)
                groups.Add(group = new HonorBattleSchedule([], row.Open, row.Close));
            group.dayOfweekList.Add((DayOfWeek)row.DayOfWeek);
        }
        return groups.ConvertAll(Describe);
    }

    /// <summary>The season that runs, or else the last one; null without any.</summary>
    public static SeasonReward? GetSeasonData() => PvpRules.SeasonOf(SeasonReward.Array_);

    /// <summary>How often the player has entered today.</summary>
    public static int GetPVPHonorPlayCount() => GetResetData(eResetDateType.PvPPlayCount);

    public static int GetResetData(eResetDateType type) => RecordHost.Player.UsedCount(type, Honor);

    /// <summary>The points that the player has won today.</summary>
    public static int GetBattlePoint() => GetResetData(eResetDateType.PvPDailyPoint);

    public static BaseValue? GetBaseValue()
    {
        if (BaseValue.Array_ is [var rules, ..]) return rules;
        Log.Error("There is no BaseValue");
        return null;
    }

    private static string GetEnterColorString(string str) => string.Format(OpenColor, str);

    private static string GetCloseColorString(string str) => string.Format(ClosedColor, str);

    private static (string, string) Describe(HonorBattleSchedule group)
    {
        var now = NetworkDevice.Now;
        var isToday = group.dayOfweekList.Contains(now.DayOfWeek);
        var days = group.dayOfweekList.Select(day =>
        {
            var name = TextExtension.GetText(day == DayOfWeek.Sunday ? Sunday : Monday + (int)day - 1);
            return day == now.DayOfWeek ? GetEnterColorString(name) : name;
        });
        var windows = group.openHourList.Zip(group.closeHourList, (open, close) =>
        {
            var text = WindowText(open, close);
            return isToday && IsIn(open, close, now.Hour) ? GetEnterColorString(text) : text;
        });
        return (string.Join(", ", days), string.Join(", ", windows));
    }

    private static string WindowText(int open, int close) => TextExtension.GetText(Window, open.ToString("d2"), "00", close.ToString("d2"), "00");

    private static bool IsIn(int open, int close, int hour) => open <= hour && hour < close;

    /// <summary>Days that share their windows.</summary>
    private sealed record HonorBattleSchedule(List<DayOfWeek> dayOfweekList, short[] openHourList, short[] closeHourList);
}
