/*
 * Init picks the table row for one kind of content and starts listening for changed discount data.
 * Each change filters the list anew, and OnLateFrame checks once a second whether a discount has
 * begun or ended by the clock. Both lead to Apply, which updates the flag, has the prices
 * rewritten and switches the mark. UnInit ends the listening and also runs on destruction.
 */
using DB.account;
using Engine.UI;
using TBL.EventCostDiscountOperation;

namespace Game;

/// <summary>Lowers the prices of one kind while an event runs, and marks them.</summary>
public sealed partial class UICostDiscountEvent : UIComponent
{
    [Authored] private SceneObject? eventObj;
    private bool _hasEvent;
    /// <summary>
    /// Second of the last check; the lowest value makes the next frame check at once.
    /// </summary>
    private long _prevRefreshTotalSecond = long.MinValue;
    private List<t_event_cost_discount> _eventCostDiscountInfoList = [];
    private EventCostDiscount? _eventCostDiscount;
    private Action? _updateCostCallback;

    /// <param name="updateCostCallback_">Writes the prices anew, now and whenever they change.</param>
    public void Init(eCostValueDiscountContentsType contentsType_, Action? updateCostCallback_)
    {
        _eventCostDiscount = EventCostDiscount.Find(contentsType_);
        _updateCostCallback = updateCostCallback_;
        _OnUpdateEventCostDiscountInfo();
        Global.EventTriggerManager.Hear(true, QXEventTriggerType.UpdateEventCostDiscountInfo, _OnUpdateEventCostDiscountInfo);
    }

    public void UnInit()
    {
        // The bus may already be gone when this runs during destruction.
        Global.EventTriggerManager?.Hear(false, QXEventTriggerType.UpdateEventCostDiscountInfo, _OnUpdateEventCostDiscountInfo);
        _eventCostDiscount = null;
        _eventCostDiscountInfoList = [];
        _updateCostCallback = null;
    }

    /// <summary>What a price is now, after all other reductions.</summary>
    public int GetDiscountCost(int cost_) =>
        _hasEvent && _eventCostDiscount is { } row ? row.Reduce(cost_, _eventCostDiscountInfoList, NetworkDevice.Now) : cost_;

    protected override void OnDestroyed() => UnInit();

    protected override void OnLateFrame()
    {
        if (_eventCostDiscountInfoList.Count == 0 || (long)Clock.UnscaledTime == _prevRefreshTotalSecond) return;
        _prevRefreshTotalSecond = (long)Clock.UnscaledTime;
        // No message arrives when a discount starts or ends by time, so the flag is compared with
        // the clock here.
        if (_hasEvent != _eventCostDiscountInfoList.Exists(IsRunning)) Apply();
    }

    private void _OnUpdateEventCostDiscountInfo(params object[] args)
    {
        if (_eventCostDiscount is not { } row) return;
        // Keeps entries that are switched on but not running yet, so that OnLateFrame can notice
        // their start.
        _eventCostDiscountInfoList = Global.GameManager.IngameSetting.EventCostDiscountList.FindAll(info => info.type_id == row.ID && info.is_on);
        _prevRefreshTotalSecond = long.MinValue;
        Apply();
    }

    private void Apply()
    {
        // Has to be set before the callback, which may ask GetDiscountCost for prices and so
        // depends on this flag.
        _hasEvent = _eventCostDiscountInfoList.Exists(IsRunning);
        _updateCostCallback?.Invoke();
        eventObj.Show(_hasEvent);
    }

    private static bool IsRunning(t_event_cost_discount info) => info.IsRunning(NetworkDevice.Now);
}
