/*
 * Holds one row of the honor point sheet: its price, its purchase limit and the goods it gives.
 */
namespace TBL.Shop;

/// <summary>A product for honor points.</summary>
[Sheet]
public sealed partial class HonorPointShop
{
    [Key] public readonly int HonorPointShopID;
    public readonly bool isNew;
    public readonly string Desc;
    public readonly int ShopSubGroupID;
    public readonly eHonorPointShopSubType HonorShopSubType;
    public readonly int Title;
    public readonly eShopPurchaseLimitType PurchaseLimitType;
    public readonly short LimitQuantity;
    public readonly bool MultiPurchase;
    public readonly eCostType UseCostType;
    public readonly int UseCostValue;
    /// <summary>
    /// Decides whether ID is read as an item or a guardian; for other types ShopRewardInfo.Of adds
    /// nothing.
    /// </summary>
    public readonly eCashShopGoodsType GoodsType;
    /// <summary>The item id or guardian id sold.</summary>
    public readonly int ID;
    public readonly short Quantity;
}
