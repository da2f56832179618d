namespace TBL.Shop;

/// <summary>A line of what a package holds.</summary>
[Sheet]
public sealed partial class PackageShopItemGroup
{
    [Key] public readonly int PackageShopItemID;
    public readonly int PackageShopItemGroupID; // the content group the line belongs to (compared with PackageItemGroupID of PackageShop)
    public readonly eCostType PackageCostType; // a currency the package gives
    public readonly int PackageCostValue;
    public readonly int PackageClassItemGroupID; // a class item group: one item that fits the class of the character in play (0 for none)
    public readonly int PackageItemID; // an item the package gives
    public readonly int PackageItemQuantity; // how many of PackageItemID
}
