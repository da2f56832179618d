/*
 * Builds the reward of one day, not the sum over RewardPeriod, and keeps it until
 * ClearRewardInfos.
 */
namespace TBL.Shop;

public sealed partial class MonthlyAmountShop : IShopProduct
{
    private ShopRewardInfo? _shopRewards;

    public ShopRewardInfo shopRewards => _shopRewards ??= CreateRewardInfos();

    public void ClearRewardInfos() => _shopRewards = null;

    private ShopRewardInfo CreateRewardInfos()
    {
        var rewards = new ShopRewardInfo();
        rewards.AddCost(DailyRewardCostType, DailyRewardCostValue);
        // Pairs by index; a missing quantity reads as 0, and AddItem then skips the item.
        for (var i = 0; i < DailyRewardItemID.Length; i++)
        {
            rewards.AddItem(DailyRewardItemID[i], DailyRewardItemQuantity.ElementAtOrDefault(i));
        }
        return rewards;
    }
}
