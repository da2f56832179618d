namespace TBL.Shop;

/// <summary>A sub-tab of the shop.</summary>
[Sheet]
public sealed partial class CashShopCategoryInfo
{
    [Key] public readonly int ID;
    public readonly eCashShopCategoryType ShopCategory;
    public readonly int CategoryName;
    public readonly int ShopSubGroupID;
    public readonly int ShopSubCategoryName;
    public readonly string EventIconPath;
}
