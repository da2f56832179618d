namespace TBL.Shop;

/// <summary>A sub-tab of the shop.</summary>
[Sheet]
public sealed partial class CashShopCategoryInfo
{
    [Key] public readonly int ID;
    /// <summary>The main tab (shop category) the row belongs to.</summary>
    public readonly eCashShopCategoryType ShopCategory;
    /// <summary>Text id of the main tab's name.</summary>
    public readonly int CategoryName;
    /// <summary>The sub-group: products whose ShopSubGroupID equals it are listed under this sub-tab.</summary>
    public readonly int ShopSubGroupID;
    /// <summary>Text id of the sub-tab's name.</summary>
    public readonly int ShopSubCategoryName;
    /// <summary>An event icon for the tab.</summary>
    public readonly string EventIconPath;
}
