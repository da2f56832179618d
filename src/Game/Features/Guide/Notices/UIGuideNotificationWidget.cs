/*
 * Fills a scrolling list from the notices that GuideNotificationManager holds, narrowed to the
 * group whose tab is chosen. Opening wires the tabs, begins to hear GuideInfoChange and picks the
 * new notices; from then on a change of tab or that event runs UpdateList, which rebuilds
 * _notificationlist, and the list view gets Fill to write its rows. A press on a row comes back
 * through OnClick_Notification, which acts on the notice and then confirms it with the manager.
 */
using Engine.UI;

namespace Game;

/// <summary>What waits for the player, and the announcements of before. A press on a notice leads to what it is about.</summary>
public sealed partial class UIGuideNotificationWidget : UIWidget
{
    /// <summary>The history, and what is new.</summary>
    [Authored] private Toggle?[] _tabList = [];
    [Authored] private SceneObject? _newNotificationNotiObj;
    [Authored] private SceneObject? _objEmptyListDesc;
    [Authored] private ListView _scrollView = null!;

    private readonly List<GuideNotifyBaseData> _notificationlist = new(10);
    private GuideNotifyGroupType _selectGroupType;

    private static GuideNotificationManager Manager => Global.GuideNotificationManager;

    public void SelectNotifyGroup(GuideNotifyGroupType notifyGroup)
    {
        // Ends the loop with the tabs: if switching a tab on below calls back here through
        // OnValueChanged, the group is already set by then.
        if (notifyGroup == _selectGroupType) return;
        _selectGroupType = notifyGroup;
        UpdateList(fromTop: true);
        // Tabs count from 0 and groups from 1: group 2 is the tab at index 1. A missing tab is
        // passed over.
        if (_tabList.ElementAtOrDefault((int)notifyGroup - 1).Live() is { IsOn: false } tab) Utility.IsOnForce(tab, true);
    }

    /// <param name="fromTop">False while the player reads: notices come and go all the time.</param>
    public void UpdateList(bool fromTop)
    {
        _notificationlist.Clear();
        foreach (var notice in Manager.notificationDict.Values)
            if (Belongs(notice)) _notificationlist.Add(notice);
        // False sorts before true, so announcements sink to the end; the stable sort keeps the
        // order in which the manager's dictionary gave the others.
        if (_selectGroupType == GuideNotifyGroupType.NewNotificationList) _notificationlist.SortStably(_SortNewNotificationList);
        _objEmptyListDesc.Show(_notificationlist.Count == 0);
        // Fill reads _notificationlist by index, so the list has to be complete and sorted before
        // it is shown.
        _scrollView.Show<UIGuideNotificationSlot>(_notificationlist.Count, Fill, fromTop);
    }

    public void OnClick_Notification(GuideNotifyBaseData? notifyData)
    {
        if (notifyData is null) return;
        NotificationAction(notifyData);
        // Confirmed even when the action found nothing to open.
        Manager.ConfirmNotification(notifyData.notifyType, notifyData.id);
    }

    public static void NotificationAction(GuideNotifyBaseData notifyData)
    {
        if (notifyData is GuideNotifyContentsPopupData announcement)
        {
            announcement.OpenContentsPopup();
            return;
        }
        if (notifyData.tblGuideNotification is not { } row) return;
        // Below 1 there is no place to lead to, so the row's message opens instead.
        if (row.ContentsTableID < 1)
        {
            Global.UIManager.OpenMsgPopup(row.MessagePopupID);
            return;
        }
        // Whoever is invited need not be told what a guild is.
        if (notifyData.notifyType == eGuideNotifyType.GuildInvitedList) ContentsTutorialManager.SetTutorialComplete("UIGuildPage", -1);
        Main.Instance.OpenContentsAction(row.ContentsTableID);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        foreach (var (index, tab) in _tabList.Index())
        {
            if (tab == null) continue;
            tab.OnValueChanged.Set(isOn =>
            {
                if (isOn) SelectNotifyGroup((GuideNotifyGroupType)(index + 1));
            });
        }
        Global.EventTriggerManager.Hear(true, QXEventTriggerType.GuideInfoChange, OnUpdateNoticiation);
        SelectNotifyGroup(GuideNotifyGroupType.NewNotificationList);
        _SetNewNotificationNotiObj();
    }

    protected override void OnDestroyed() => Global.EventTriggerManager?.Hear(false, QXEventTriggerType.GuideInfoChange, OnUpdateNoticiation);

    /// <summary>Announcements can wait.</summary>
    private static int _SortNewNotificationList(GuideNotifyBaseData lData, GuideNotifyBaseData rData) =>
        (lData.notifyType == eGuideNotifyType.ContentsPopup).CompareTo(rData.notifyType == eGuideNotifyType.ContentsPopup);

    /// <summary>
    /// An announcement reaches the history only once it is read. A group without its own case lets
    /// every notice through.
    /// </summary>
    private bool Belongs(GuideNotifyBaseData notice) => _selectGroupType switch
    {
        GuideNotifyGroupType.NewNotificationList => notice.isNewNotification,
        GuideNotifyGroupType.ContentPopupHistory => notice is { isReadNotify: true, notifyType: eGuideNotifyType.ContentsPopup },
        _ => true,
    };

    private void Fill(UIGuideNotificationSlot row, int index)
    {
        row.SetData(_notificationlist[index]);
        row.OnClickCallback = OnClick_Notification;
    }

    private void OnUpdateNoticiation(object[] evt)
    {
        UpdateList(fromTop: false);
        _SetNewNotificationNotiObj();
    }

    private void _SetNewNotificationNotiObj() => _newNotificationNotiObj.Show(Manager.IsNewNotification);
}
