/*
 * Keeps one dictionary of notices, keyed by kind and id, in step with the state of the game.
 * Events bound in Listen lead to Follow, which adds or removes the notice of a kind by asking
 * whether it still waits; announcements come in through CreateNotification instead. Changes only
 * raise _updateNotifyList, and OnUpdate turns them into a single GuideInfoChange. OnLevelStart
 * listens and fills the list, OnLevelEnd stops listening but keeps the notices, and Clear must
 * come before another character's list can be filled.
 */
using DB;
using TBL.ContentsPopup;
using TBL.ContentsTable;
using static eGuideNotifyType;
using static Game.QXEventTriggerType;

namespace Game;

/// <summary>The list of what waits for the character: rewards, letters and requests for as long as they do, and announcements of what has opened.</summary>
public sealed partial class GuideNotificationManager : GlobalManager
{
    /// <summary>These are there exactly while something holds, which an event tells to look at again.</summary>
    private static readonly (eGuideNotifyType Kind, QXEventTriggerType Event, Func<bool> Waits)[] s_kinds =
    [
        (AchievementReward, AchievementChange, static () => RecordHost.Player.IsRewardsAchievement()),
        (ItemDictionaryReward, itemDictionaryInfoChange, GameNotificationManager.ShowItemCostumeDictionaryNotification),
        (eGuideNotifyType.Mail, MailUpdate, static () => Global.DataManager.MailTable.mail_list.Count > 0),
        (ItemOptionOpenPending, EquipmentOptionChangeInfoList, static () => RecordHost.Player.equipmentOptionChangeInfoList.Count > 0),
        (BossDictionaryReward, BossDictionaryRewardUpdate, GameNotificationManager.ShowBossDictionaryNotification),
        (CostumeStyleReward, StyleUpgradeUdate, GameNotificationManager.ShowStyleNotification),
        (MissionReward, MissionInfoChange, static () => GameNotificationManager.ShowMissionNotification(false)),
        (GuardianExplorationReward, GuardianExplorationRewardUpdate, static () => Global.GuardianExplorationInfoManager.HasExplorationReward()),
    ];

    private readonly Dictionary<(eGuideNotifyType Kind, int Id), GuideNotifyBaseData> _notificationDict = [];
    /// <summary>
    /// One delegate for each entry of s_kinds, in the same order, because Listen pairs them by
    /// position. They are kept so that Listen(false) hands the bus the very delegates that
    /// Listen(true) gave it.
    /// </summary>
    private readonly QXEventTrigger[] _listeners;

    /// <summary>The list has changed since the last frame.</summary>
    private bool _updateNotifyList;
    private bool _initialized;

    public GuideNotificationManager() => _listeners = Array.ConvertAll(s_kinds, QXEventTrigger (kind) => _ => Follow(kind.Kind, kind.Waits()));

    public IReadOnlyDictionary<(eGuideNotifyType Kind, int Id), GuideNotifyBaseData> notificationDict => _notificationDict;

    /// <summary>A notice came that the player has not read.</summary>
    public bool IsNewNotification
    {
        get
        {
            foreach (var notice in _notificationDict.Values)
                if (notice.isNewNotification) return true;
            return false;
        }
    }

    public override void OnLevelStart()
    {
        Listen(true);
        Initialize();
    }

    public override void OnLevelEnd() => Listen(false);

    public override void OnUpdate(float deltaTime)
    {
        if (!_updateNotifyList) return;
        // Lowered before the event goes out, so that a change made by a listener is told at the
        // next update and not lost.
        _updateNotifyList = false;
        Global.EventTriggerManager.TriggerEvent(GuideInfoChange);
    }

    /// <summary>Finds all that waits already, once for each character.</summary>
    public void Initialize()
    {
        if (_initialized) return;
        // Later level starts return above until Clear lowers this, so notices last from one level
        // to the next.
        _initialized = true;
        _notificationDict.Clear();
        ReadContentsPopups();
        FollowAll();
    }

    /// <summary>Another character is chosen.</summary>
    public void Clear()
    {
        _notificationDict.Clear();
        _initialized = false;
    }

    /// <summary>Finds a notice or makes it.</summary>
    public GuideNotifyBaseData CreateNotification(eGuideNotifyType notifyType, int id)
    {
        if (FindNotification(notifyType, id) is { } known) return known;
        var notice = notifyType == eGuideNotifyType.ContentsPopup ? new GuideNotifyContentsPopupData() : new GuideNotifyBaseData();
        // When Init fails for want of a table row, the notice is still returned but not listed.
        // Callers thus get an object in either case, and FindNotification tells whether it is
        // known.
        if (notice.Init(notifyType, id))
        {
            _notificationDict.Add((notifyType, id), notice);
            _updateNotifyList = true;
        }
        return notice;
    }

    public GuideNotifyBaseData? FindNotification(eGuideNotifyType notifyType, int id) => _notificationDict.GetValueOrDefault((notifyType, id));

    /// <summary>
    /// The flag keeps an earlier change of the same frame, and removing what is not there does not
    /// raise it.
    /// </summary>
    public void RemoveNotification(eGuideNotifyType notifyType, int id) => _updateNotifyList |= _notificationDict.Remove((notifyType, id));

    /// <summary>The player has acted on a notice.</summary>
    public void ConfirmNotification(eGuideNotifyType notifyType, int id)
    {
        if (FindNotification(notifyType, id) is not { } notice) return;
        if (notifyType != eGuideNotifyType.ContentsPopup)
        {
            // Without that mark in its row the notice stays until its condition no longer holds.
            // An announcement is not removed here at all; an unread one is sent to the service,
            // which leads to its being read and opened.
            if (notice.tblGuideNotification is { IsRemoveAfterConfirm: true }) RemoveNotification(notifyType, id);
        }
        else if (notice.isNewNotification) RequestMoveContentsPopupProgressToHistoryAsync(id).LeaveRunning();
    }

    private void Listen(bool on)
    {
        if (Global.EventTriggerManager is not { } bus) return;
        foreach (var (kind, listener) in s_kinds.Zip(_listeners)) bus.Hear(on, kind.Event, listener);
        bus.Hear(on, FriendsInfoChange, OnChangeFriendsInfo);
        bus.Hear(on, GuildInfoChange, OnChangeGuildInfo);
        bus.Hear(on, PlayerLevelup, OnLevelUp);
    }

    /// <summary>A level may open what something waits behind.</summary>
    private void OnLevelUp(object[] args) => FollowAll();

    private void FollowAll()
    {
        foreach (var (kind, _, waits) in s_kinds) Follow(kind, waits());
        FollowFriends(eFriendUpdateType.None);
        FollowGuild(eGuildUpdateType.None, null);
    }

    /// <summary>
    /// Repeating the same answer changes nothing, since a known notice is only found and a missing
    /// one removes nothing. A notice also goes when its contents are not open, even though the
    /// reward still waits, and so FollowAll must run again after a level is gained.
    /// </summary>
    private void Follow(eGuideNotifyType kind, bool waits)
    {
        var contents = GuideNotification.Map_.GetValueOrDefault(kind)?.ContentsTableID ?? 0;
        if (waits && LeadsSomewhere(contents) && IsOpen(contents)) CreateNotification(kind, 0);
        else RemoveNotification(kind, 0);
    }

    /// <summary>
    /// Contents without a row count as open, so a kind tied to none depends on its condition alone.
    /// Where the row names a sub class, that one is asked about, otherwise the main class.
    /// </summary>
    private static bool IsOpen(int contentsId) => !Contents.Map_.TryGetValue(contentsId, out var contents)
        || ContentsOpenManager.GetContentsOpenStatus(contents.UISubClassName.Length > 0 ? contents.UISubClassName : contents.UIMainClassName, saveInfo: false) != ContentsOpenStatus.NotOpen;

    /// <summary>Of what has no screen yet nobody is told.</summary>
    private static bool LeadsSomewhere(int contentsId) => !Contents.Map_.TryGetValue(contentsId, out var contents) || Global.UIManager.IsDrawn(contents.UIMainClassName);
}
