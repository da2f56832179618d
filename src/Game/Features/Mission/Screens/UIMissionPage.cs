/*
 * Holds the mission tabs and decides which of two pages is active: the period page serves both
 * Daily and Weekly, the repeat page serves Repeat. _SetTab is the one place that changes _tabType,
 * and the period page reads it back through tabType to know which period to draw. The rows reach
 * the two popups through OnClickChangeCallBack and OpenMissionDescPopup. While the page is open,
 * events redraw the active page, the dots and the price.
 */
using Engine.UI;
using static Game.QXEventTriggerType;

namespace Game;

/// <summary>All missions: of the day and the month, of the week, and those that come again. It opens where a reward waits.</summary>
public sealed partial class UIMissionPage : UIScene
{
    /// <summary>By the order of the tabs.</summary>
    [Authored] private UINotifyDot[] _toggleNotiList = [];
    [Authored] private Toggle[] _toggleTabList = [];
    [Authored] private UIMissionPeriodPage _missionPeriodPage = null!;
    [Authored] private UIMissionRepeatPage _missionRepeatPage = null!;
    [Authored] private UIMissionChangePopup _missionChangePopup = null!;
    [Authored] private UIMissionDescPopup _missionDescPopup = null!;

    private MissionTabType _tabType = MissionTabType.None;

    /// <summary>
    /// The values are indexes into _toggleTabList and _toggleNotiList, so they must follow the
    /// order of those arrays. None has no toggle and must not be given to _SetTab.
    /// </summary>
    public enum MissionTabType
    {
        Daily = 0,
        Weekly = 1,
        Repeat = 2,
        None = 3,
    }

    public MissionTabType tabType => _tabType;

    /// <summary>Redraws the dots of the tabs.</summary>
    public void SetToggleNoti()
    {
        foreach (var (tab, dot) in _toggleNotiList.Index()) dot.SetActive(Waits((MissionTabType)tab));
    }

    public void OnClickChangeCallBack(int missionID_, eCostType costType_, int costValue_) =>
        _missionChangePopup.SetData(_tabType, missionID_, costType_, costValue_, _SetMissionScrollView);

    public void OpenMissionDescPopup(int wordId_) => _missionDescPopup.SetData(wordId_);

    /// <summary>A place has got its next mission.</summary>
    public void RefreshRepeatMission()
    {
        // On another tab nothing is drawn; choosing Repeat later fills its list anyway.
        if (_tabType == MissionTabType.Repeat) _missionRepeatPage.OnMissionCallBack(false);
    }

    /// <summary>Closes the topmost thing.</summary>
    public void OnEvent_BackButton()
    {
        // One press closes one thing. OnClose returns false when it has only closed the reward
        // popup, which keeps the page open; on the Repeat tab the period page is inactive and is
        // not asked.
        if (_missionChangePopup.Owner.Active) _missionChangePopup.Owner.SetActive(false);
        else if (_missionDescPopup.Owner.Active) _missionDescPopup.Owner.SetActive(false);
        else if (!_missionPeriodPage.Owner.Active || _missionPeriodPage.OnClose()) Global.UIManager.CloseScene(false, true);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        // Both pages call back into this one, so they must know it before _SetTab draws them.
        _missionPeriodPage.Init(this);
        _missionRepeatPage.Init(this);
        foreach (var (tab, toggle) in _toggleTabList.Index())
            toggle.OnValueChanged.Add(isOn =>
            {
                // _SetTab stores the tab before it forces the toggle, so the report of that toggle
                // is ignored here and the tab is not drawn twice.
                if (isOn && (MissionTabType)tab != _tabType) _SetTab((MissionTabType)tab);
            });
        // The first lesson speaks of the day's missions.
        var first = ContentsTutorialManager.WillExplain(nameof(UIMissionPage))
            ? MissionTabType.Daily
            : Array.Find((MissionTabType[])[MissionTabType.Daily, MissionTabType.Weekly, MissionTabType.Repeat], Waits);
        // When no reward waits, Array.Find returns the default value 0, which is Daily.
        _SetTab(first);
        SetToggleNoti();
        // Comes after _SetTab, since the answer redraws whichever tab is chosen.
        _missionPeriodPage.MissionRefresh();
        Listen(true);
    }

    protected override void OnCloseComplete()
    {
        base.OnCloseComplete();
        Listen(false);
    }

    protected override void OnDestroyed()
    {
        // Covers a page that is destroyed without having been closed.
        Listen(false);
        base.OnDestroyed();
    }

    private static bool Waits(MissionTabType tab) => tab switch
    {
        MissionTabType.Daily => GameNotificationManager.ShowDailyMissionNotification(),
        MissionTabType.Weekly => GameNotificationManager.ShowWeeklyMissionNotification(),
        MissionTabType.Repeat => GameNotificationManager.ShowRepeatMissionNotification(),
        _ => false,
    };

    private void Listen(bool on)
    {
        // The manager can already be gone when the page is destroyed.
        if (Global.EventTriggerManager is not { } bus) return;
        bus.Hear(on, UpdateGoods, OnUpdateGoods);
        bus.Hear(on, MissionInfoChange, OnMissionInfoChange);
        bus.Hear(on, DateChanged, OnDateChanged);
    }

    /// <summary>Whoever lacks the money gets it in the shop, which lies over the page.</summary>
    private void OnUpdateGoods(object[] args)
    {
        // The price is coloured or enabled by what the player owns, so an open popup must be told
        // when that changes.
        if (_missionChangePopup.Owner.ActiveSelf) _missionChangePopup.SetCostValue();
    }

    private void OnMissionInfoChange(object[] args)
    {
        if (_tabType == MissionTabType.Repeat) _missionRepeatPage.Refresh();
        else _missionPeriodPage.Refresh();
        SetToggleNoti();
    }

    private void OnDateChanged(object[] args)
    {
        // The mission that was to be changed is gone, and nobody has seen the one in its place yet.
        if (_tabType == MissionTabType.Daily) _missionChangePopup.Owner.SetActive(false);
        // Sends a request only if the refresh flag is set, so a change of date does not always
        // lead to one.
        _missionPeriodPage.MissionRefresh();
    }

    private void _SetTab(MissionTabType tab)
    {
        // Known before the toggle tells of it.
        _tabType = tab;
        _toggleTabList[(int)tab].SetForced(true);
        _missionPeriodPage.Owner.SetActive(tab != MissionTabType.Repeat);
        _missionRepeatPage.Owner.SetActive(tab == MissionTabType.Repeat);
        _SetMissionScrollView(fromTop: true);
    }

    private void _SetMissionScrollView() => _SetMissionScrollView(fromTop: false);

    /// <summary>
    /// From the top, the period page also needs new countdowns and the month, which SetData brings;
    /// otherwise redrawing its list is enough.
    /// </summary>
    private void _SetMissionScrollView(bool fromTop)
    {
        if (_tabType == MissionTabType.Repeat) _missionRepeatPage.SetMissionScrollView(fromTop);
        else if (fromTop) _missionPeriodPage.SetData();
        else _missionPeriodPage.SetMissionScrollView(false);
    }
}
