/*
 * Runs the page of friends: its tabs, sort order, invitation by name and marks for news. Opening
 * it reads the limits, wires the controls and turns on the first tab; from then on each change
 * goes through TabChanged, which fills the list, saves the tab left behind as seen and renews the
 * marks. Refills come from three sides: the answers to the player's own requests, events about
 * what others did, and the return of a hidden page. Answers may arrive after the page is gone, so
 * callbacks check that it still lives.
 */
using DB;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>The friends, others who play, and the requests of both sides.</summary>
public partial class UIFriendPage : UIScene
{
    private const int NothingNew = 5200060;

    /// <summary>
    /// These are positions in _tabs, whose order must match.
    /// </summary>
    private const int Friends = 0, Recommended = 1, Sent = 2, Received = 3;

    /// <summary>Friends, recommended characters, requests sent and received.</summary>
    [Authored] private QXToggle[] _tabs = [];
    [Authored] private Rect _friendList = null!;
    [Authored] private ScrollView _scrollRect = null!;
    [Authored] private TextGraphic _countTitle = null!;
    [Authored] private TextGraphic _count = null!;
    [Authored] private Button _refreshBtn = null!;
    [Authored] private TextGraphic _recommendRefreshMessage = null!;
    [Authored] private SceneObject _sortObject = null!;
    [Authored] private Button _sortCharacterBtn = null!;
    [Authored] private Button _sortTimeBtn = null!;
    [Authored] private TextGraphic _sortCharacterBtnOn = null!;
    [Authored] private TextGraphic _sortTimeBtnOn = null!;
    [Authored] private InputField _inviteName = null!;
    [Authored] private Button _inviteBtn = null!;
    [Authored] private SceneObject _friendEmptyMessage = null!;
    [Authored] private SceneObject _requestEmptyMessage = null!;
    [Authored] private SceneObject _inviteEmptyMessage = null!;

    /// <summary>Stands where nobody could be recommended.</summary>
    [Authored] private SceneObject _recommendEmptyMessage = null!;

    /// <summary>
    /// No tab yet: ResetNoti saves nothing for -1, and SetTab takes any valid index as a change.
    /// </summary>
    private int _currentTab = -1;
    /// <summary>
    /// _requestMax is the limit shown for requests sent, _inviteMax for those received.
    /// </summary>
    private int _friendMax, _requestMax, _inviteMax;
    private FriendListSortType _sortType;

    public override void OnEnterPage(object? t)
    {
        base.OnEnterPage(t);
        _inviteMax = eConstValue.FRIEND_INVITE_MAX.GetConstValue();
        _requestMax = eConstValue.FRIEND_ACCEPT_MAX.GetConstValue();
        _friendMax = eConstValue.FRIEND_MAX.GetConstValue();
        FriendManager.FriendAutoCancel(null);
        for (var i = 0; i < _tabs.Length; i++)
        {
            // A for loop has one variable for all its rounds, so without this copy each handler
            // would see the final value of i, which is no tab.
            var tab = i;
            _tabs[i].OnValueChanged.Set(isOn =>
            {
                // The toggle that goes off reports too; only the one that goes on may fill the
                // list.
                if (isOn) TabChanged(tab, false, true);
            });
        }
        _refreshBtn.OnClick.Set(OnClick_Refresh);
        _sortCharacterBtn.OnClick.Set(() => Sort(FriendListSortType.CharacterAsc, FriendListSortType.CharacterDsc));
        _sortTimeBtn.OnClick.Set(() => Sort(FriendListSortType.OnlineTimeAsc, FriendListSortType.OnlineTimeDsc));
        _inviteBtn.OnClick.Set(OnClick_RequestFriend);
        _inviteName.OnSubmit.Set(_ => OnClick_RequestFriend());
        // Must come before the first tab is turned on, which sorts the friends by it.
        ChangeSortType(FriendListSortType.CharacterAsc);
        _tabs[Friends].SetForced(true);
    }

    public override void SetTab(int index)
    {
        base.SetTab(index);
        // An index out of range, or that of the tab already open, changes nothing.
        if (index >= 0 && index != _currentTab && index < _tabs.Length) _tabs[index].SetForced(true);
    }

    /// <summary>Fills a tab. What the player saw on the one before is no news any more.</summary>
    public void TabChanged(int tabIndex, bool force, bool initScroll)
    {
        switch (tabIndex)
        {
            case Friends: UpdateFriendList(); break;
            case Recommended: UpdateRecommendList(force); break;
            case Sent: UpdateRequestList(); break;
            case Received: UpdateInviteList(); break;
        }
        if (initScroll) _scrollRect.VerticalPosition = 1;
        // _currentTab still holds the tab being left here. Going from Friends to Sent saves the
        // friends as seen, then the marks are worked out anew, so that of Friends goes out. When a
        // tab is only refilled, both are the same and it counts as seen itself.
        ResetNoti(_currentTab);
        _currentTab = tabIndex;
        UpdateNoti();
    }

    public void RefreshUI(bool force, bool initScroll) => TabChanged(_currentTab, false, initScroll);

    public void ChangeSortType(FriendListSortType sortType)
    {
        _sortType = sortType;
        Write(_sortCharacterBtnOn, 50000003, FriendListSortType.CharacterAsc, FriendListSortType.CharacterDsc);
        Write(_sortTimeBtnOn, 50000004, FriendListSortType.OnlineTimeAsc, FriendListSortType.OnlineTimeDsc);

        // Only the label of the order in use gets an arrow: with CharacterDsc the name shows ▼ and
        // the time shows none.
        void Write(TextGraphic label, int text, FriendListSortType up, FriendListSortType down) =>
            label.Text = TextExtension.GetText(text) + (sortType == up ? " ▲" : sortType == down ? " ▼" : "");
    }

    /// <summary>
    /// Recommended has no mark, as no date is saved for it.
    /// </summary>
    public void UpdateNoti()
    {
        _tabs[Friends].SetNotify(FriendManager.IsNeedFriendNotification());
        _tabs[Sent].SetNotify(FriendManager.IsNeedRequestWaitNotification());
        _tabs[Received].SetNotify(FriendManager.IsNeedAcceptWaitNotification());
    }

    public void ResetNoti(int tabIndex)
    {
        if (tabIndex == Friends) FriendManager.SaveFriendNotification();
        else if (tabIndex == Sent) FriendManager.SaveRequestWaitNotification();
        else if (tabIndex == Received) FriendManager.SaveAcceptWaitNotification();
    }

    public void OnClick_Refresh()
    {
        // While the kept recommendations are still fresh, a refresh would bring the same ones, so
        // the player is told instead. Otherwise expired requests are ended first, and the list is
        // filled only after that.
        if (_currentTab == Recommended && !FriendManager.IsRecommendFriendUpdateEnable()) Global.UIManager.OpenMsgPopup(NothingNew);
        else FriendManager.FriendAutoCancel(_ => Refill(toTop: true));
    }

    public void OnClick_RequestFriend()
    {
        if (_inviteName.Text is not { Length: > 0 } name) return;
        // The result isn't looked at, so the name is cleared after a refusal too; after a failed
        // connection the callback doesn't run and the name stays.
        FriendManager.RequestFriend(name, _ =>
        {
            if (this == null) return;
            _inviteName.Text = "";
            // Only the list of sent requests shows the new one at once; on other tabs the marks
            // are enough.
            if (_currentTab == Sent) Refill(toTop: true);
            else UpdateNoti();
        });
    }

    /// <summary>Meanwhile somebody may have asked, answered or left.</summary>
    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        Refill(toTop: false);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        OnEnterPage(null);
        Global.EventTriggerManager.AddListener(OnFriendsChanged, QXEventTriggerType.FriendsInfoChange);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // Closing or hiding the page counts as having seen the tab that was open.
        ResetNoti(_currentTab);
    }

    protected override void OnDestroyed()
    {
        // Undoes the AddListener of OnOpenComplete, so that no event reaches a destroyed page. The
        // manager itself may already be gone.
        Global.EventTriggerManager?.DetachListener(OnFriendsChanged, QXEventTriggerType.FriendsInfoChange);
        base.OnDestroyed();
    }

    /// <summary>What the others did shows at once; the player's own requests refill the list when they are answered.</summary>
    private void OnFriendsChanged(object[] args)
    {
        // None stands for the player's own requests, whose callbacks refill the list. A page that
        // is hidden or not fully open is left alone; RestoreFromForceHidden catches up later.
        if (args is [not eFriendUpdateType.None] && OpenState == EUIOpenState.Opened && Owner.Active) Refill(toTop: false);
    }

    private void Sort(FriendListSortType first, FriendListSortType second)
    {
        // A second click on the same button turns the order round. From CharacterAsc, the name
        // button gives CharacterDsc and then CharacterAsc again, while the time button starts with
        // OnlineTimeAsc.
        ChangeSortType(_sortType == first ? second : first);
        TabChanged(_currentTab, false, true);
    }

    /// <summary>The answer to a request may come when the page has been closed.</summary>
    private void Refill(bool toTop)
    {
        if (this) TabChanged(_currentTab, false, toTop);
    }
}
