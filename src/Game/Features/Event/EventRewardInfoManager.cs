using DB.account;
using TBL.EventReward;

namespace Game;

/// <summary>The events that the servers run, how far the character is in them, and whether a reward waits.</summary>
public sealed partial class EventRewardInfoManager : GlobalManager
{
    private static EventList Events => InPlay.Of<EventList>();

    /// <summary>The servers have a newer list.</summary>
    public bool NeedEventInfoRefreshed => Events.IsOutdated;

    /// <summary>The row that describes a kind of events; of two, only the first counts.</summary>
    internal static EventType? FindType(eEventRewardType kind)
    {
        foreach (var row in EventType.Array_)
            if (row.EventRewardEnum == kind) return row;
        return null;
    }

    public override void OnUpdate(float deltaTime)
    {
        _UpdateTime();
        ShowDueNotice();
    }

    public override void OnLevelStart()
    {
        if (!Events.IsKnown) _RequestEventsList(true, null).LeaveRunning();
    }

    /// <summary>The servers have a new list. It is fetched when somebody looks at it.</summary>
    public void EventInfoChanged()
    {
        Events.IsOutdated = true;
        if (Global.UIManager.GetCurScene() is UIEventRewardScene scene) scene.EventInfoRefresh();
        else if (Global.UIManager.GetUI<UIEventNotiPopup>() is { } notice) notice.EventInfoRefresh();
        else Tell(QXEventTriggerType.EventInfoRefreshed);
    }

    /// <param name="callback_">Runs when the list is there, while the player looks at the events.</param>
    public void RefreshEventInfo(Action? callback_) => _RequestEventsList(false, callback_).LeaveRunning();

    /// <summary>Takes the list as the servers tell it.</summary>
    public void SetEventInfoList(List<t_event_manage_info> list_)
    {
        (Events.All, Events.IsOutdated) = (list_, false);
        Events.Refresh();
        RefreshHasReward();
    }

    /// <summary>A new day has begun.</summary>
    public void UpdateEventInfo()
    {
        BeginDay();
        var areOthers = Events.Refresh();
        RefreshHasReward();
        if (!areOthers)
        {
            Tell(QXEventTriggerType.EventInfoChanged);
            return;
        }
        ShowChanged(static () => (Global.UIManager.GetCurScene() as UIEventRewardScene)?.SetRefreshedEventInfo());
        Tell(QXEventTriggerType.EventInfoRefreshed);
    }

    /// <summary>Whether there is anything to look at.</summary>
    public bool HasEvent() => Events.IsOutdated || Events.Running is { Count: > 0 };

    /// <summary>An event has begun since then.</summary>
    public bool HasEvent(DateTime lastEventCheckTime_) =>
        Events.IsOutdated || Events.Running?.Exists(info => info.event_start_time > lastEventCheckTime_) == true;

    /// <param name="eventID_">Below 1 for any of the kind.</param>
    public bool HasEvent(eEventRewardType eventRewardType_, EventId eventID_, DateTime lastEventCheckTime_) =>
        FindType(eventRewardType_) is { } row && Events.Running?.Exists(
            info => (eventID_.Value < 1 ? info.event_type_id == row.EventTypeID : info.event_id == eventID_) && info.event_start_time > lastEventCheckTime_) == true;

    /// <summary>The events of a kind that run; null while nothing is known.</summary>
    public List<t_event_manage_info>? GetEventInfoList(int eventTypeID_) => Events.Running?.FindAll(info => info.event_type_id == eventTypeID_);

    /// <summary>All that run; null while nothing is known.</summary>
    internal IReadOnlyList<t_event_manage_info>? Running => Events.Running;

    public t_event_manage_info? GetEventInfo(EventId eventID_) => Events.Running?.Find(info => info.event_id == eventID_);

    /// <summary>Those that are told of when somebody comes in to play.</summary>
    public List<t_event_manage_info>? GetActivateEventNotiInfoList() => Events.Running?.FindAll(static info => !string.IsNullOrEmpty(info.insert_popupimage_path));

    private static void Tell(QXEventTriggerType what) => Global.EventTriggerManager.TriggerEvent(what);

    /// <summary>Lets the player see other events; without any there is nothing to see.</summary>
    private static void ShowChanged(Action? refresh)
    {
        if (Global.UIManager.GetCurScene() is not UIEventRewardScene) return;
        if (Events.Running is { Count: > 0 }) refresh?.Invoke();
        else Global.UIManager.CloseScene(false, true);
    }

    private Task _RequestEventsList(bool showNetworkProgress_, Action? refreshEventInfoCallback_)
    {
        // Another character may be in play when the answer comes.
        var events = Events;
        return Requests.Ask(server => server.RequestEventsList(), reply =>
        {
            if (events != Events) return;
            SetEventInfoList(reply.event_list);
            ShowChanged(refreshEventInfoCallback_);
            Tell(QXEventTriggerType.EventInfoRefreshed);
        }, quiet: !showNetworkProgress_);
    }
}
