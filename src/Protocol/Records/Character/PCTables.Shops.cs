namespace DB.game;

public partial class PCTables
{
    /// <summary>How often the character bought a product.</summary>
    public int GetPurchaseLimitCount(eCashShopCategoryType shopCategoryType, int shopId) => Find(shopCategoryType, shopId)?.count ?? 0;

    /// <summary>The same if the last purchase fell into a period, else 0.</summary>
    public int GetValidPurchaseLimitCount(eCashShopCategoryType shopCategoryType, int shopId, DateTime beginDate, DateTime endDate) =>
        Find(shopCategoryType, shopId) is { } limit && beginDate <= limit.update_date && limit.update_date <= endDate ? limit.count : 0;

    private t_purchase_limit_character? Find(eCashShopCategoryType category, int shopId) =>
        purchase_limit.Find(limit => limit.category == category && limit.shop_id == shopId);
}
