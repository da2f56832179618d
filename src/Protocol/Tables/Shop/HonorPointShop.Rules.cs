/*
 * Builds the reward from GoodsType, ID and Quantity once, until ClearRewardInfos drops it.
 */
namespace TBL.Shop;

public sealed partial class HonorPointShop : IShopProduct
{
    private ShopRewardInfo? _shopRewards;

    public ShopRewardInfo shopRewards => _shopRewards ??= ShopRewardInfo.Of(GoodsType, ID, Quantity);

    public void ClearRewardInfos() => _shopRewards = null;
}
