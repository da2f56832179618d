namespace TBL.Shop;

/// <summary>Something bought on the spot, outside the shop.</summary>
[Sheet]
public sealed partial class InstantPurchase
{
    [Key] public readonly int ID;
    public readonly int GoodsItemID;
    public readonly ePurchaseQuantityType QuantityType;
    public readonly short Quantity;
    public readonly eCostType CostType;
    public readonly int CostValue;
    public readonly ePurchaseUIType UIType;
}
