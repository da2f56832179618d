/*
 * Describes shop offers as read-only rows keyed by ConsumeItemShopID, each joining the goods sold
 * to a price and purchase limit.
 */
namespace TBL.Shop;

/// <summary>A consumable for sale.</summary>
[Sheet]
public sealed partial class ConsumeItemShop
{
    [Key] public readonly int ConsumeItemShopID;
    public readonly bool isNew;
    /// <summary>
    /// Equals the ShopSubGroupID of the CashShopCategoryInfo row whose sub-tab lists the product.
    /// </summary>
    public readonly int ShopSubGroupID;
    public readonly eMileageShopSubType ConsumeItemShopSubType;
    public readonly int Title;
    public readonly eShopPurchaseLimitType PurchaseLimitType;
    public readonly short LimitQuantity;
    public readonly bool MultiPurchase;
    public readonly bool MailSendType;
    public readonly eCostType UseCostType;
    public readonly int UseCostValue;
    public readonly int DiscountCostValue;
    public readonly int Mileage;
    /// <summary>
    /// Decides which kind of id ID holds, so change both together.
    /// </summary>
    public readonly eCashShopGoodsType GoodsType;
    /// <summary>The item id or guardian id sold.</summary>
    public readonly int ID;
    public readonly int Quantity;
}
