using TBL.CostTable;
using TBL.Shop;

namespace UIExtension.Table;

/// <summary>Names of the currencies that the shop sells.</summary>
public static class TblShopCostExtention
{
    private const int AmountFormat = 60000038;

    /// <summary>The currency's name and how much of it.</summary>
    public static string GetItemName(this CostShop self) =>
        TextExtension.GetText(AmountFormat, Find(self) is { } cost ? TextExtension.GetText(cost.Name) : "", self.GetCostValue);

    /// <summary>A word's number, 0 when there is none.</summary>
    public static int GetItemDesc(this CostShop self) => Find(self)?.Desc ?? 0;

    private static Cost? Find(CostShop shop) => Array.Find(Cost.Array_, cost => cost.CostType == shop.GetCostType);
}
