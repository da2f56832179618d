namespace TBL.Shop;

public sealed partial class EventLevelUpPackage : IShopProduct
{
    /// <summary>None at once: its event pays level by level.</summary>
    public ShopRewardInfo? shopRewards => null;

    public void ClearRewardInfos() { }
}
