using DB.account;

namespace TBL.EventCostDiscountOperation;

public sealed partial class EventCostDiscount
{
    public static EventCostDiscount? Find(eCostValueDiscountContentsType type) => Array.Find(Array_, row => row.CotentsType == type);

    /// <summary>What a price is at that time, after all other reductions. Both the screens and the service count by this.</summary>
    public int Reduce(int price, IEnumerable<t_event_cost_discount> events, DateTime now)
    {
        var running = events.Where(info => info.type_id == ID && info.IsRunning(now)).MaxBy(static info => info.event_id);
        if (running is null || running.discount_ratio_index >= CostValueDiscount_Ratio.Length) return price;
        // Decimal, since 0.3 of 10 would else be rounded up to 4.
        return (int)Math.Ceiling(price * (decimal)CostValueDiscount_Ratio[running.discount_ratio_index]);
    }
}
