namespace TBL.Shop;

/// <summary>A sub-tab of the shop.</summary>
[Sheet]
public sealed partial class CashShopCategoryInfo
{
    [Key] public readonly int ID;
    public readonly eCashShopCategoryType ShopCategory; // the main tab (shop category) the row belongs to
    public readonly int CategoryName; // text id of the main tab's name
    public readonly int ShopSubGroupID; // the sub-group: products whose ShopSubGroupID equals it are listed under this sub-tab
    public readonly int ShopSubCategoryName; // text id of the sub-tab's name
    public readonly string EventIconPath; // an event icon for the tab
}
