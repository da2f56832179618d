namespace TBL.Shop;

/// <summary>A product for mileage.</summary>
[Sheet]
public sealed partial class MileageShop
{
    [Key] public readonly int MileageShopID;
    public readonly bool isNew;
    public readonly int ShopSubGroupID;
    public readonly eMileageShopSubType MileageShopSubType;
    public readonly int Title;
    public readonly eShopPurchaseLimitType PurchaseLimitType;
    public readonly short LimitQuantity;
    public readonly bool MultiPurchase;
    public readonly eCostType UseCostType;
    public readonly int UseCostValue;
    public readonly eCashShopGoodsType GoodsType;
    public readonly int ID;
    public readonly int Quantity;
}
