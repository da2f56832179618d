/*
 * Gathers this event's reward rows, in sheet order, on first use and then returns that same array.
 */
namespace TBL.EventReward;

public sealed partial class SeasonalBuyPlusOne
{
    private SeasonalBuyPlusOneRewardInfo[]? _products;

    public SeasonalBuyPlusOneRewardInfo[] Products =>
        _products ??= Array.FindAll(SeasonalBuyPlusOneRewardInfo.Array_, product => product.SeasonalBuyPlusOneGroupID == RefSeasonalBuyPlusOneGroupID);
}
