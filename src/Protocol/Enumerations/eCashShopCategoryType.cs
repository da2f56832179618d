/// <summary>Categories of the shop.</summary>
public enum eCashShopCategoryType : byte
{
    None = 0,
    HotAndNew = 1,
    /// <summary>
    /// From here the values go in tens up to 80; the byte beneath ends at 255.
    /// </summary>
    CostShop = 10,
    GachaShop = 20,
    MonthlyAmountShop = 30,
    PackageShop = 40,
    MileageShop = 50,
    HonorPointShop = 60,
    EventLevelUpPackage = 70,
    ConsumeItemShop = 80,
}
