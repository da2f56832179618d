namespace TBL.Shop;

public sealed partial class HotAndNew : IShopProduct
{
    /// <summary>What the featured product gives; none if it is missing or of a category that is not featured.</summary>
    public ShopRewardInfo? shopRewards => FindProduct()?.shopRewards;

    /// <summary>Nothing to forget: the featured product keeps what was worked out.</summary>
    public void ClearRewardInfos() { }

    private IShopProduct? FindProduct() => ShopCategory switch
    {
        eCashShopCategoryType.CostShop => CostShop.Map_.GetValueOrDefault(SubCategoryID),
        eCashShopCategoryType.GachaShop => GachaShop.Map_.GetValueOrDefault(SubCategoryID),
        eCashShopCategoryType.PackageShop => PackageShop.Map_.GetValueOrDefault(SubCategoryID),
        eCashShopCategoryType.MileageShop => MileageShop.Map_.GetValueOrDefault(SubCategoryID),
        eCashShopCategoryType.HonorPointShop => HonorPointShop.Map_.GetValueOrDefault(SubCategoryID),
        _ => null,
    };
}
