/*
 * Builds two views of a package from the same PackageShopItemGroup rows: shopRewards names package
 * items as they stand, while shopUnpackRewards puts their contents in their place. Each view is
 * built on its first read and kept. ClearRewardInfos has to drop both, because both may hold items
 * picked for the character's class.
 */
using TBL.ItemTable;

namespace TBL.Shop;

public sealed partial class PackageShop : IShopProduct
{
    private ShopRewardInfo? _shopRewards, _shopUnpackRewards;

    public ShopRewardInfo shopRewards => _shopRewards ??= CreateRewardInfos();

    /// <summary>The same with the contents of package items in their place.</summary>
    public ShopRewardInfo shopUnpackRewards => _shopUnpackRewards ??= CreateUnpackRewardInfos();

    private IEnumerable<PackageShopItemGroup> Lines =>
        PackageShopItemGroup.Array_.Where(line => line.PackageShopItemGroupID == PackageItemGroupID);

    public void ClearRewardInfos() => _shopRewards = _shopUnpackRewards = null;

    private ShopRewardInfo CreateRewardInfos()
    {
        var rewards = new ShopRewardInfo();
        foreach (var line in Lines)
        {
            rewards.AddCost(line.PackageCostType, line.PackageCostValue);
            rewards.AddItem(line.PackageItemID, line.PackageItemQuantity);
            // This overload takes a class item group, not an item id, and adds one fitting item.
            rewards.AddItem(line.PackageClassItemGroupID);
        }
        return rewards;
    }

    private ShopRewardInfo CreateUnpackRewardInfos()
    {
        var rewards = new ShopRewardInfo();
        foreach (var line in Lines)
        {
            rewards.AddCost(line.PackageCostType, line.PackageCostValue);
            if (PackageItem.Map_.TryGetValue(line.PackageItemID, out var package)) AddContents(rewards, package, line.PackageItemQuantity);
            else rewards.AddItem(line.PackageItemID, line.PackageItemQuantity);
            rewards.AddItem(line.PackageClassItemGroupID);
        }
        return rewards;
    }

    private static void AddContents(ShopRewardInfo rewards, PackageItem package, int packages)
    {
        // Contents grow with the number of packages: 2 packages holding 3 of an item give 6.
        for (var i = 0; i < package.Item.Length; i++) rewards.AddItem(package.Item[i], package.Quantity.ElementAtOrDefault(i) * packages);
        foreach (var group in package.ClassItemGroupID)
        {
            // The group overload adds a count of 1, so 3 packages make three entries.
            for (var i = 0; i < packages; i++) rewards.AddItem(group);
        }
    }
}
