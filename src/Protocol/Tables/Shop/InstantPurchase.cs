namespace TBL.Shop;

/// <summary>Something bought on the spot, outside the shop.</summary>
[Sheet(IsNamed = true)]
public sealed partial class InstantPurchase
{
    [Key] public readonly int ID;
    public readonly int GoodsItemID;
    public readonly ePurchaseQuantityType QuantityType;
    /// <summary>The units of a Fixed purchase.</summary>
    public readonly short Quantity;
    public readonly eCostType CostType;
    /// <summary>The price of one unit.</summary>
    public readonly int CostValue;
    /// <summary>How the purchase is offered.</summary>
    public readonly ePurchaseUIType UIType;
}
