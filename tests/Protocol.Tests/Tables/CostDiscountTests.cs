/*
 * Checks how EventCostDiscount.Reduce lowers a price. It picks a running event whose type_id
 * matches the row, and uses that event's index to choose the ratio. The time is passed in, so no
 * clock is involved.
 */
using DB.account;
using TBL.EventCostDiscountOperation;

namespace Protocol.Tests.Tables;

public sealed class CostDiscountTests
{
    private static readonly DateTime s_now = new(2027, 1, 2, 12, 0, 0);

    /// <summary>
    /// The ratio is the share still to be paid: 999 × 0.55 = 549.45 becomes 550. Index 2 has no
    /// ratio, which leaves the full price.
    /// </summary>
    [Theory]
    [InlineData(10, 0, 3)]
    [InlineData(999, 1, 550)]
    [InlineData(1000, 1, 550)]
    [InlineData(1000, 2, 1000)]
    public void The_price_is_rounded_up(int price, byte ratio, int expected) => Assert.Equal(expected, Row().Reduce(price, [Event(1, ratio, 0)], s_now));

    [Fact]
    public void The_latest_event_that_runs_counts()
    {
        // Event 9 still counts at its exact end, and wins although 7 ends later. A second later 7
        // gives 300; after six seconds none runs.
        t_event_cost_discount[] events = [Event(9, 1, 0), Event(7, 0, 5), Event(12, 0, -1)];
        Assert.Equal((550, 300, 1000), (Row().Reduce(1000, events, s_now), Row().Reduce(1000, events, s_now.AddSeconds(1)), Row().Reduce(1000, events, s_now.AddSeconds(6))));
    }

    private static EventCostDiscount Row() => Rows.One<EventCostDiscount>("ID=4 CotentsType=ItemMakeCost CostValueDiscount_Ratio=0.3|0.55");

    private static t_event_cost_discount Event(ulong id, byte ratio, int secondsLeft) =>
        new() { event_id = id, type_id = 4, is_on = true, discount_ratio_index = ratio, start_time = s_now.AddDays(-1), end_time = s_now.AddSeconds(secondsLeft) };
}
