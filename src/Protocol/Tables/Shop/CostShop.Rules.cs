/*
 * Gives a single currency entry from GetCostType and GetCostValue as the reward of a row, built on
 * the first read of shopRewards and kept until ClearRewardInfos drops it.
 */
namespace TBL.Shop;

public sealed partial class CostShop : IShopProduct
{
    private ShopRewardInfo? _shopRewards;

    public ShopRewardInfo shopRewards => _shopRewards ??= CreateRewardInfos();

    public void ClearRewardInfos() => _shopRewards = null;

    /// <summary>The sub-tab that sells a currency, 0 for none.</summary>
    public static int FindShopSubGroupId(eCostType costType) => Array.Find(Array_, row => row.GetCostType == costType)?.ShopSubGroupID ?? 0;

    private ShopRewardInfo CreateRewardInfos()
    {
        var rewards = new ShopRewardInfo();
        rewards.AddCost(GetCostType, GetCostValue);
        return rewards;
    }
}
