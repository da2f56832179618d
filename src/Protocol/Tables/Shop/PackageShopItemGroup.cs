namespace TBL.Shop;

/// <summary>A line of what a package holds.</summary>
[Sheet]
public sealed partial class PackageShopItemGroup
{
    [Key] public readonly int PackageShopItemID;
    public readonly int PackageShopItemGroupID;
    public readonly eCostType PackageCostType;
    public readonly int PackageCostValue;
    public readonly int PackageClassItemGroupID;
    public readonly int PackageItemID;
    public readonly int PackageItemQuantity;
}
