using DB.account;
using TBL.EventCostDiscountOperation;

namespace Service;

/// <summary>Each weekend the prices of one kind are a fifth lower, in turn.</summary>
internal static class PriceEvents
{
    private const int DaysOfWeek = 7, Known = 5;

    /// <summary>The place of a fifth among the ratios of each row.</summary>
    private const byte AFifth = 1;

    private static readonly eCostValueDiscountContentsType[] s_turns =
    [
        eCostValueDiscountContentsType.ItemEnchantCost, eCostValueDiscountContentsType.ItemMakeCost, eCostValueDiscountContentsType.GemAttachCost,
        eCostValueDiscountContentsType.SocketChangeCost, eCostValueDiscountContentsType.GemComposeCost, eCostValueDiscountContentsType.ItemEnchantCountResetCost,
        eCostValueDiscountContentsType.ItemInventoryExpandCost, eCostValueDiscountContentsType.GuardianInventoryExpandCost,
    ];

    /// <summary>That of the last weekend and those of the next ones, so that who plays on knows them when they begin.</summary>
    public static List<t_event_cost_discount> Around(DateTime now) => [.. Weekends(now).Select(Of).OfType<t_event_cost_discount>()];

    /// <summary>The Saturdays with which the last weekend and the next ones begin.</summary>
    public static IEnumerable<DateTime> Weekends(DateTime now)
    {
        var saturday = now.Date.AddDays(-((int)now.DayOfWeek + 1) % DaysOfWeek);
        return Enumerable.Range(0, Known).Select(week => saturday.AddDays(week * DaysOfWeek));
    }

    /// <summary>Counts the weekends, so that each gets its turn.</summary>
    public static int WeekOf(DateTime saturday) => (saturday - DateTime.UnixEpoch).Days / DaysOfWeek;

    public static DateTime EndOf(DateTime saturday) => saturday.AddDays(2).AddSeconds(-1);

    public static int Reduce(eCostValueDiscountContentsType type, int price, DateTime now) => EventCostDiscount.Find(type)?.Reduce(price, Around(now), now) ?? price;

    private static t_event_cost_discount? Of(DateTime saturday)
    {
        var week = WeekOf(saturday);
        return EventCostDiscount.Find(s_turns[week % s_turns.Length]) is not { } row ? null : new t_event_cost_discount
        {
            event_id = (ulong)week,
            type_id = row.ID,
            is_on = true,
            discount_ratio_index = AFifth,
            start_time = saturday,
            end_time = EndOf(saturday),
        };
    }
}
