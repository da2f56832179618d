using System.Globalization;
using DB;

namespace Game;

// What is going on is told once when a character comes in to play, unless the player has had enough of it for today.
public sealed partial class EventRewardInfoManager
{
    /// <summary>Who knows what goes on can do without notices; 0 for none.</summary>
    public const string NoticeKey = "GamePlay_EventNotices";

    private bool _showEventNoti;

    /// <summary>The notice would open now, but for the list of events, which is still on its way.</summary>
    private bool _isNoticeDue;

    private static string TimeKey => $"EventNotiShowTime_{RecordHost.Player.character_uid}";

    /// <summary>Tells of the events, unless a lesson runs or begins.</summary>
    public void ShowEventNotiPopup()
    {
        if (!_showEventNoti || !Global.TutorialManager.CanShowEventNotiPopup()) return;
        (_showEventNoti, _isNoticeDue) = (false, true);
    }

    /// <summary>Tells of no events until the character comes in again.</summary>
    public void ResetShowEventNoti() => _showEventNoti = false;

    /// <summary>The player has had enough of it for today.</summary>
    public void SetEventNotiShowTime()
    {
        Preferences.SetString(TimeKey, NetworkDevice.Now.Ticks.ToString(CultureInfo.InvariantCulture));
        Preferences.Flush();
    }

    private void ShowDueNotice()
    {
        if (!_isNoticeDue || !Events.IsKnown) return;
        _isNoticeDue = false;
        if (GetActivateEventNotiInfoList() is { Count: > 0 }) Global.UIManager.OpenUI<UIEventNotiPopup>(false);
    }

    private void DecideNotice()
    {
        _isNoticeDue = false;
        _showEventNoti = Preferences.GetInt(NoticeKey, 1) != 0
            && (!long.TryParse(Preferences.GetString(TimeKey), CultureInfo.InvariantCulture, out var ticks) || ticks < 0 || ticks > DateTime.MaxValue.Ticks || IsNewDay(new DateTime(ticks)));
    }
}
