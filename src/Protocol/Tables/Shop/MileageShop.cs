namespace TBL.Shop;

/// <summary>A product for mileage.</summary>
[Sheet]
public sealed partial class MileageShop
{
    [Key] public readonly int MileageShopID;
    public readonly bool isNew;
    public readonly int ShopSubGroupID; // sub-group (tab) of the mileage category
    public readonly eMileageShopSubType MileageShopSubType;
    public readonly int Title;
    public readonly eShopPurchaseLimitType PurchaseLimitType; // kind of purchase limit
    public readonly short LimitQuantity; // purchases allowed per limit period
    public readonly bool MultiPurchase; // several units may be bought in one purchase
    public readonly eCostType UseCostType; // currency of the price (shop mileage for this shop)
    public readonly int UseCostValue;
    public readonly eCashShopGoodsType GoodsType;
    public readonly int ID; // item table id or guardian table id, by GoodsType
    public readonly int Quantity; // number of items (or guardians) sold
}
