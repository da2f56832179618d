namespace TBL.Shop;

/// <summary>Something bought on the spot, outside the shop.</summary>
[Sheet]
public sealed partial class InstantPurchase
{
    [Key] public readonly int ID;
    public readonly int GoodsItemID;
    public readonly ePurchaseQuantityType QuantityType;
    public readonly short Quantity; // the units of a Fixed purchase
    public readonly eCostType CostType;
    public readonly int CostValue; // the price of one unit
    public readonly ePurchaseUIType UIType; // how the purchase is offered
}
