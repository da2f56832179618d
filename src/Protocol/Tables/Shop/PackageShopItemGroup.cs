namespace TBL.Shop;

/// <summary>A line of what a package holds.</summary>
[Sheet]
public sealed partial class PackageShopItemGroup
{
    [Key] public readonly int PackageShopItemID;
    /// <summary>The content group the line belongs to (compared with PackageItemGroupID of PackageShop).</summary>
    public readonly int PackageShopItemGroupID;
    /// <summary>A currency the package gives.</summary>
    public readonly eCostType PackageCostType;
    public readonly int PackageCostValue;
    /// <summary>A class item group: one item that fits the class of the character in play (0 for none).</summary>
    public readonly int PackageClassItemGroupID;
    /// <summary>An item the package gives.</summary>
    public readonly int PackageItemID;
    /// <summary>How many of PackageItemID.</summary>
    public readonly int PackageItemQuantity;
}
