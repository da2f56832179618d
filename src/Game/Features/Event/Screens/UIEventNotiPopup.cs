/*
 * Lists the active events in a popup, one UIEventNotiSlot for each. Opening it wires the buttons,
 * fills the list from what the manager holds, and asks for newer data if that is needed. The list
 * is filled again whenever EventInfoRefreshed is raised, and the popup closes itself when no event
 * is left.
 */
using DB.account;
using Engine.UI;

namespace Game;

/// <summary>Tells what is going on when somebody comes in to play.</summary>
public sealed partial class UIEventNotiPopup : UIPopup
{
    [Authored] private Button _closeBtn = null!;
    [Authored] private Button _notShowTodayBtn = null!;
    [Authored] private ListView _eventScrollView = null!;

    private List<t_event_manage_info> _eventNotiList = [];

    public void EventInfoRefresh()
    {
        if (Global.EventRewardManager.NeedEventInfoRefreshed) Global.EventRewardManager.RefreshEventInfo(null);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        _closeBtn.OnClick.Set(() => OnClose(false));
        _notShowTodayBtn.OnClick.Set(() =>
        {
            Global.EventRewardManager.SetEventNotiShowTime();
            OnClose(false);
        });
        // Heard before the first fill and the refresh, so that news raised during either is not
        // missed. OnDestroyed takes the same handler off again.
        Global.EventTriggerManager.Hear(true, QXEventTriggerType.EventInfoRefreshed, _SetEventNoti);
        _SetEventNoti();
        EventInfoRefresh();
    }

    protected override void OnDestroyed()
    {
        Global.EventTriggerManager?.Hear(false, QXEventTriggerType.EventInfoRefreshed, _SetEventNoti);
        base.OnDestroyed();
    }

    private void _SetEventNoti(params object[] args)
    {
        // The list may still be on its way.
        if (Global.EventRewardManager.GetActivateEventNotiInfoList() is not { } events) return;
        _eventNotiList = events;
        // Empty differs from null above: null leaves the popup open to wait, while an empty list
        // closes it.
        if (_eventNotiList.Count == 0)
        {
            OnClose(false);
            return;
        }
        _eventNotiList.SortStably(EventList.CompareOrder);
        _eventScrollView.Show<UIEventNotiSlot>(_eventNotiList.Count, (slot, index) => slot.Init(_eventNotiList[index]), fromTop: true);
    }
}
