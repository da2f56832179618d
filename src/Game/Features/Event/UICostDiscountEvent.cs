using DB.account;
using Engine.UI;
using TBL.EventCostDiscountOperation;

namespace Game;

/// <summary>Lowers the prices of one kind while an event runs, and marks them.</summary>
public sealed partial class UICostDiscountEvent : UIComponent
{
    [Authored] private SceneObject? eventObj;
    private bool _hasEvent;
    private long _prevRefreshTotalSecond = long.MinValue;
    private List<t_event_cost_discount> _eventCostDiscountInfoList = [];
    private EventCostDiscount? _eventCostDiscount;
    private Action? _updateCostCallback;

    /// <param name="updateCostCallback_">Writes the prices anew, now and whenever they change.</param>
    public void Init(eCostValueDiscountContentsType contentsType_, Action? updateCostCallback_)
    {
        _eventCostDiscount = Array.Find(EventCostDiscount.Array_, row => row.CotentsType == contentsType_);
        _updateCostCallback = updateCostCallback_;
        _OnUpdateEventCostDiscountInfo();
        Global.EventTriggerManager.Hear(true, QXEventTriggerType.UpdateEventCostDiscountInfo, _OnUpdateEventCostDiscountInfo);
    }

    public void UnInit()
    {
        Global.EventTriggerManager?.Hear(false, QXEventTriggerType.UpdateEventCostDiscountInfo, _OnUpdateEventCostDiscountInfo);
        _eventCostDiscount = null;
        _eventCostDiscountInfoList = [];
        _updateCostCallback = null;
    }

    /// <summary>What a price is now, after all other reductions.</summary>
    public int GetDiscountCost(int cost_)
    {
        if (!_hasEvent || _eventCostDiscount is null) return cost_;
        var running = _eventCostDiscountInfoList.Where(IsRunning).MaxBy(static info => info.event_id);
        if (running is null || running.discount_ratio_index >= _eventCostDiscount.CostValueDiscount_Ratio.Length) return cost_;
        // Decimal, since 0.3 of 10 would else be rounded up to 4.
        return (int)Math.Ceiling(cost_ * (decimal)_eventCostDiscount.CostValueDiscount_Ratio[running.discount_ratio_index]);
    }

    protected override void OnDestroyed() => UnInit();

    protected override void OnLateFrame()
    {
        if (_eventCostDiscountInfoList.Count == 0 || (long)Clock.UnscaledTime == _prevRefreshTotalSecond) return;
        _prevRefreshTotalSecond = (long)Clock.UnscaledTime;
        if (_hasEvent != _eventCostDiscountInfoList.Exists(IsRunning)) Apply();
    }

    private void _OnUpdateEventCostDiscountInfo(params object[] args)
    {
        if (_eventCostDiscount is not { } row) return;
        _eventCostDiscountInfoList = Global.GameManager.IngameSetting.EventCostDiscountList.FindAll(info => info.type_id == row.ID && info.is_on);
        _prevRefreshTotalSecond = long.MinValue;
        Apply();
    }

    private void Apply()
    {
        _hasEvent = _eventCostDiscountInfoList.Exists(IsRunning);
        _updateCostCallback?.Invoke();
        eventObj.Show(_hasEvent);
    }

    private static bool IsRunning(t_event_cost_discount info) => NetworkDevice.Now is var now && info.start_time <= now && now <= info.end_time;
}
