using DB.account;
using Engine.UI;
using UIExtension;
using static Game.QXEventTriggerType;

namespace Game;

/// <summary>All events that run, by their kinds. It opens where a reward waits.</summary>
public sealed partial class UIEventRewardScene : UIScene
{
    /// <summary>By the order of <see cref="_pages"/>.</summary>
    private static readonly eEventRewardType[] s_kindsOfPages =
    [
        eEventRewardType.SeasonalAttendanceReward, eEventRewardType.SeasonalPlayTimeReward, eEventRewardType.FirstChargingReward,
        eEventRewardType.DefaultMonthlyAmountPackage, eEventRewardType.DefaultLevelUpPackage, eEventRewardType.SeasonalCumulativeCharging,
        eEventRewardType.SeasonalChargingRanking, eEventRewardType.SeasonalBuyPlusOne, eEventRewardType.EventLink,
    ];

    [Authored] private ScrollView _tabScrollView = null!;
    [Authored] private EventTab _mainTab = null!;
    [Authored] private Transform _subTabGroup = null!;
    [Authored] private UIEventRewardBasePage[] _pages = [];
    [Authored] private Sprite[] _icons = [];
    [Authored] private Button _attendanceBtn = null!;
    [Authored] private SceneObject _attendanceNoti = null!;
    [Authored] private SceneObject _noEventObj = null!;

    private readonly List<EventTabs> _tabs = [];

    /// <summary>Events that began since the player last looked at them, and whose page he has not seen yet.</summary>
    private readonly HashSet<EventId> _newEvents = [];

    private EventTabs? _selected;
    private int _selectedEvent = -1;
    private int _prevUpdateSecond;

    /// <summary>The list that the tabs were made of.</summary>
    private IReadOnlyList<t_event_manage_info>? _listed;

    /// <summary>What the page opened with while a newer list was on its way: nobody has chosen it.</summary>
    private EventId? _preliminary;

    /// <summary>How a step of an event is.</summary>
    public enum RewardItemStateType
    {
        None = -1,
        Received = 0,
        Receivable = 1,

        /// <summary>An earlier one has to be taken first.</summary>
        NeedPrevRewardReceive = 2,
    }

    private static EventRewardInfoManager Manager => Global.EventRewardManager;

    private EventId? Shown => _selected?.Events.ElementAtOrDefault(_selectedEvent)?.event_id;

    private UIEventRewardBasePage? Page => _selected == null ? null : _pages.ElementAtOrDefault(Array.IndexOf(s_kindsOfPages, _selected.Kind));

    /// <summary>Shows one event.</summary>
    public void OpenEventPage(EventId eventID_)
    {
        _preliminary = null;
        if (_tabs.Find(tabs => Array.Exists(tabs.Events, info => info.event_id == eventID_)) is not { } tabs) return;
        _SelectCategory(tabs);
        var index = Array.FindIndex(tabs.Events, info => info.event_id == eventID_);
        _SelectSubCategory(index);
        _MoveToSelectTab(tabs.Subs.ElementAtOrDefault(index) ?? tabs.Main);
    }

    /// <summary>Asks for the list if there is a newer one.</summary>
    public void EventInfoRefresh()
    {
        if (Manager.NeedEventInfoRefreshed) Manager.RefreshEventInfo(SetRefreshedEventInfo);
    }

    /// <summary>Other events run now.</summary>
    public void SetRefreshedEventInfo()
    {
        // What only an event sells is no longer for sale.
        Global.UIManager.CloseUI<UIShopBuyItemPopup>(true);
        var (kind, last, isChosen) = (_selected?.Kind, Shown, _preliminary == null || _preliminary != Shown);
        _preliminary = null;
        Begin();
        if (!isChosen) return;
        // What was looked at may have made room for the next of its kind.
        if (_tabs.Find(tabs => tabs.Kind == kind) is { } same) _SelectCategory(same);
        if (last is { } id) OpenEventPage(id);
    }

    public void RefreshSeasonalChargingRankingPage()
    {
        if (_selected?.Kind == eEventRewardType.SeasonalChargingRanking) Page?.Refresh(true);
    }

    /// <summary>Redraws the dots of all tabs.</summary>
    public void SetTabNoti()
    {
        foreach (var tabs in _tabs)
        {
            foreach (var (index, tab) in tabs.Subs.Index()) tab.ShowDot(IsNew(tabs, index));
            tabs.Main.ShowDot(Enumerable.Range(0, tabs.Events.Length).Any(index => IsNew(tabs, index)));
        }
    }

    /// <summary>A new list or a new day asks nobody to redraw a page that lies behind the shop.</summary>
    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        if (Manager.Running is not { Count: > 0 })
        {
            Global.UIManager.CloseScene(false, false);
            return;
        }
        if (_listed != Manager.Running) SetRefreshedEventInfo();
        else _RefreshEventPage();
        EventInfoRefresh();
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        _attendanceBtn.OnClick.Set(static () => Global.UIManager.OpenUI<UIAttendancePopup>(true));
        foreach (var page in _pages) page.Init(this);
        Begin();
        if (Manager.NeedEventInfoRefreshed) _preliminary = Shown;
        ShowAttendance();
        Global.EventTriggerManager.TriggerEvent(EventInfoChanged);
        Listen(true);
        EventInfoRefresh();
        if (!Manager.firstRankingUpdated) Manager.RefreshEventRankingList(false);
    }

    protected override void OnCloseComplete()
    {
        base.OnCloseComplete();
        Listen(false);
    }

    protected override void OnDestroyed()
    {
        Listen(false);
        base.OnDestroyed();
    }

    /// <summary>Somebody comes back from the shop.</summary>
    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (Manager.needRefreshranking) Manager.RefreshEventRankingList(true);
    }

    /// <summary>Play time goes on while one looks.</summary>
    protected override void OnFrame()
    {
        if ((int)Clock.RealTime is var second && second == _prevUpdateSecond) return;
        _prevUpdateSecond = second;
        foreach (var tabs in _tabs)
        {
            if (tabs.Kind != eEventRewardType.SeasonalPlayTimeReward) continue;
            for (var index = 0; index < tabs.Events.Length; index++)
            {
                if (!Manager.HasReward(tabs.Kind, tabs.Events[index].event_id, tabs.Events[index].ref_event_id)) continue;
                if (index < tabs.Subs.Length && !tabs.Subs[index].HasDot) tabs.Subs[index].ShowDot(true);
                if (!tabs.Main.HasDot) tabs.Main.ShowDot(true);
            }
        }
    }

    private void Listen(bool on)
    {
        if (Global.EventTriggerManager is not { } bus) return;
        bus.Hear(on, DateChanged, OnChanged);
        bus.Hear(on, EventDataRefreshed, OnChanged);
        bus.Hear(on, AttendanceInfoChange, OnAttendanceChanged);
        bus.Hear(on, PlayerLevelup, OnLevelUp);
    }

    private void OnChanged(object[] args) => _RefreshEventPage();

    private void OnAttendanceChanged(object[] args) => ShowAttendance();

    private void OnLevelUp(object[] args)
    {
        if (_selected?.Kind == eEventRewardType.DefaultLevelUpPackage) _RefreshEventPage();
    }

    private void _RefreshEventPage()
    {
        SetTabNoti();
        ShowAttendance();
        Page?.Refresh(false);
    }

    private void ShowAttendance() => _attendanceNoti.SetActive(UIAttendancePopup.IsRemainRewardAttendance());

    private bool IsNew(EventTabs tabs, int index) =>
        _newEvents.Contains(tabs.Events[index].event_id) || GameNotificationManager.ShowNotification(GameNotificationType.EventNoti, (int)tabs.Kind, tabs.Events[index].event_id.Value);
}
