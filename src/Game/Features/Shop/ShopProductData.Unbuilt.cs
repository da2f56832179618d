using TBL.Shop;

namespace Game;

/// <summary>A product as the shop offers it.</summary>
public partial class ShopProductData
{
    public eCashShopCategoryType shopCategory { get; set; }

    public int shopSubGroupId { get; set; }

    public int shopId { get; set; }

    public int purchaseCount { get; set; } = 1;

    /// <summary>Takes everything from the product's row.</summary>
    public void InitData(eCashShopCategoryType shop_category, IShopProduct row) => Unbuilt.Tell();
}
