/*
 * Builds the reward from GoodsType, ID and Quantity on the first read and keeps it until
 * ClearRewardInfos drops it.
 */
namespace TBL.Shop;

public sealed partial class MileageShop : IShopProduct
{
    private ShopRewardInfo? _shopRewards;

    public ShopRewardInfo shopRewards => _shopRewards ??= CreateRewardInfos();

    public void ClearRewardInfos() => _shopRewards = null;

    private ShopRewardInfo CreateRewardInfos()
    {
        var rewards = new ShopRewardInfo();
        rewards.AddGoods(GoodsType, ID, Quantity);
        return rewards;
    }
}
