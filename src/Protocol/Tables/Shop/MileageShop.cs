namespace TBL.Shop;

/// <summary>A product for mileage.</summary>
[Sheet]
public sealed partial class MileageShop
{
    [Key] public readonly int MileageShopID;
    public readonly bool isNew;
    /// <summary>Sub-group (tab) of the mileage category.</summary>
    public readonly int ShopSubGroupID;
    public readonly eMileageShopSubType MileageShopSubType;
    public readonly int Title;
    /// <summary>Kind of purchase limit.</summary>
    public readonly eShopPurchaseLimitType PurchaseLimitType;
    /// <summary>Purchases allowed per limit period.</summary>
    public readonly short LimitQuantity;
    /// <summary>Several units may be bought in one purchase.</summary>
    public readonly bool MultiPurchase;
    /// <summary>Currency of the price (shop mileage for this shop).</summary>
    public readonly eCostType UseCostType;
    public readonly int UseCostValue;
    public readonly eCashShopGoodsType GoodsType;
    /// <summary>Item table id or guardian table id, by GoodsType.</summary>
    public readonly int ID;
    /// <summary>Number of items (or guardians) sold.</summary>
    public readonly int Quantity;
}
