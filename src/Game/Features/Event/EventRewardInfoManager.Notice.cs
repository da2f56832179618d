using System.Globalization;
using DB;

namespace Game;

// What is going on is told once when a character comes in to play, unless the player has had enough of it for today.
public sealed partial class EventRewardInfoManager
{
    /// <summary>Who knows what goes on can do without notices; 0 for none.</summary>
    public const string NoticeKey = "GamePlay_EventNotices";

    /// <summary>Nobody is to be interrupted between a talk and what he does next, nor amid his thoughts about it.</summary>
    private const double SecondsOfLeisure = 10;

    /// <summary>By the end of this quest the player knows the place.</summary>
    private const int EndOfWelcome = 107;

    private bool _showEventNoti, _isNoticeDue;
    private double _leisureFrom;

    private static string TimeKey => $"EventNotiShowTime_{RecordHost.Player.character_uid}";

    /// <summary>Tells of the events in the next quiet moment in a town: nobody wants to read that amid a field.</summary>
    public void ShowEventNotiPopup() => _isNoticeDue |= _showEventNoti && Global.TutorialManager.CanShowEventNotiPopup();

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
        if (!_isNoticeDue) return;
        // Who has only just come follows the story.
        if (!Events.IsKnown || !RecordHost.Player.ClearQuest(EndOfWelcome) || Global.GameManager.IngameSetting.WorldType != eWorldType.Town || !Global.GuideNotificationManager.IsQuiet) _leisureFrom = Clock.GameTime + SecondsOfLeisure;
        if (Clock.GameTime < _leisureFrom) return;
        _isNoticeDue = _showEventNoti = false;
        if (GetActivateEventNotiInfoList() is { Count: > 0 }) Global.UIManager.OpenUI<UIEventNotiPopup>(false);
    }

    private void DecideNotice()
    {
        _isNoticeDue = false;
        _showEventNoti = Preferences.GetInt(NoticeKey, 1) != 0
            && (!long.TryParse(Preferences.GetString(TimeKey), CultureInfo.InvariantCulture, out var ticks) || ticks < 0 || ticks > DateTime.MaxValue.Ticks || IsNewDay(new DateTime(ticks)));
    }
}
