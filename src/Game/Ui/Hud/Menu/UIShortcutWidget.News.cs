/*
 * Keeps the dots on the buttons and the tint of the bag in step with game events. The widget joins
 * the event bus when it is created and leaves it when it is destroyed. News for the buttons
 * redraws their dots at once, while news for the menu only raises a flag, which FollowNews turns
 * into one CheckIndicate in the next OnUpdate. Dots are drawn only on buttons that the mode names
 * and that are shown.
 */
using DB;
using static Game.QXEventTriggerType;

namespace Game;

// The dots on the buttons, and the colour of a bag that fills.
public partial class UIShortcutWidget
{
    private static readonly QXEventTriggerType[] s_menuNews =
    [
        PlayerLevelup, MailUpdate, SkillPointUpdate, UpdateGoods, BossDictionaryRewardUpdate, FreeCostumeGachaUpdate, MakeCostumeUpdate, StyleUpgradeUdate,
        MissionInfoChange, MissionRefresh, AttendanceInfoChange, itemDictionaryInfoChange, VIPLevelChanged, VIPInfoChanged, GuardianExplorationRewardUpdate,
        UpdateTradeList, UpdateRanking,
    ];

    private static readonly QXEventTriggerType[] s_buttonNews =
    [
        CharacterNotificationUpdate, InventoryNotificationUpdate, ShopNotificationUpdate, GuideInfoChange, AttendanceInfoChange, EventInfoChanged,
        EventDataRefreshed, PlayerLevelup,
    ];

    /// <summary>One fight brings dozens of these events in a frame.</summary>
    private bool _hasMenuNews;

    private long _lookedInSecond;

    /// <summary>Draws the dot of the menu's button anew, and that of the skills, which depends on the same news.</summary>
    public void CheckIndicate()
    {
        // Cleared before the look, so that news raised meanwhile still counts for the next frame.
        _hasMenuNews = false;
        if (FeatureNotices.WaitInMenu() is var waits && waits != _objMainMenuIndicate.Active) _objMainMenuIndicate.SetActive(waits);
        ShowDot(Skills, GameNotificationManager.ShowSkillNotification);
    }

    protected override void OnCreated() => Listen(true);

    protected override void OnDestroyed() => Listen(false);

    private void Listen(bool on)
    {
        if (Global.EventTriggerManager is not { } bus) return;
        foreach (var kind in s_menuNews) bus.Hear(on, kind, OnMenuNews);
        foreach (var kind in s_buttonNews) bus.Hear(on, kind, OnButtonNews);
        bus.Hear(on, UpdateInventory, OnInventoryChanged);
        bus.Hear(on, EventInfoRefreshed, _SetEventButton);
        bus.Hear(on, StoryModeBegin, OnStoryModeChanged);
        bus.Hear(on, StoryModeLeave, OnStoryModeChanged);
    }

    private void OnMenuNews(object[] args) => _hasMenuNews = true;

    private void OnButtonNews(object[] args) => _UpdateNotify();

    private void OnInventoryChanged(object[] args) => _SetInventoryImageColor();

    private void OnStoryModeChanged(object[] args) => SetGameMode(Ingame.TblGameMode);

    /// <summary>Some gifts wait from a certain time on, and some news are old once they were looked at, of which no event tells.</summary>
    private void FollowNews()
    {
        var second = (long)Clock.UnscaledTime;
        // Without news it looks once when the whole second turns: after a look at 12.9 the next
        // comes at 13.0, then not before 14.0.
        if (!_hasMenuNews && second == _lookedInSecond) return;
        _lookedInSecond = second;
        CheckIndicate();
    }

    private void _UpdateNotify()
    {
        ShowDot(Character, static () => GameNotificationManager.ShowNotification(GameNotificationType.CharacterNoti));
        ShowDot(Bag, static () => GameNotificationManager.ShowNotification(GameNotificationType.InventoryNoti));
        ShowDot(Guide, static () => Global.GuideNotificationManager.IsNewNotification);
        ShowDot(Events, static () => UIAttendancePopup.IsRemainRewardAttendance() || GameNotificationManager.ShowNotification(GameNotificationType.EventNoti));
        ShowDot(Shop, static () => GameNotificationManager.ShowShopNotification());
    }

    private void ShowDot(string entry, Func<bool> waits)
    {
        // The news is worked out only if the button is there; a mode without a shop does not ask
        // for the shop's.
        if (Array.IndexOf(Entries, entry) is >= 0 and var idx && IsOffered(idx)) _objNotifyDot.ElementAtOrDefault(idx).Show(waits());
    }

    private void _SetEventButton(object[] args)
    {
        if (Array.IndexOf(Entries, Events) is not (>= 0 and var idx) || idx >= _btnShortcut.Length) return;
        // An empty entry leads nowhere, so story mode hides the button. Offer also puts the dot
        // out, which is why the dots and the spacing follow.
        Offer(idx, Ingame.IsStoryMode ? "" : Events);
        _UpdateNotify();
        _SetButtonLayout();
    }

    private void _SetInventoryImageColor()
    {
        if (FindButton(Bag) is not { } button || FaceOf(button) is not { } icon) return;
        var (taken, room) = (RecordHost.Player.GetInventoryItemCount(), RecordHost.Player.character.MaxInventoryCount);
        // A room of 0 goes first, as 0 >= 0 would count as full. The stricter limit goes before
        // the looser: of 150 places, 147 taken give 14700 >= 14700 and the 2 percent colour, 143
        // give 14300 >= 14250 and the 5 percent colour, 142 the normal one.
        icon.Color = room == 0 ? normalInventoryImageColor
            : taken * 100L >= room * 98L ? under2PercentInventoryImageColor
            : taken * 100L >= room * 95L ? under5PercentInventoryImageColor
            : normalInventoryImageColor;
    }
}
