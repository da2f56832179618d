/*
 * Picks a shop row's draw count by subtype, for Guardian the enum's numeric value; null or other
 * subtypes give 0.
 */
using TBL.Shop;

public static class TblShopGacha
{
    /// <summary>How many draws one purchase makes.</summary>
    public static int GachaCount(this GachaShop? tblGachaShop) => tblGachaShop?.GachaShopSubType switch
    {
        eGachaShopSubType.MakeMaterial => tblGachaShop.GeneralGachaCount,
        eGachaShopSubType.Guardian => (int)tblGachaShop.GuardianGachaType,
        _ => 0,
    };
}
