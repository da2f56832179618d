namespace TBL.Shop;

/// <summary>A product of another sheet that the shop features.</summary>
[Sheet]
public sealed partial class HotAndNew
{
    [Key] public readonly int HotAndNewID;
    /// <summary>The sub-tab of the featured page under which it is listed.</summary>
    public readonly int ShopSubGroupID;
    /// <summary>The category of the featured product.</summary>
    public readonly eCashShopCategoryType ShopCategory;
    public readonly int Description;
    /// <summary>The featured product's key in the sheet of that category.</summary>
    public readonly int SubCategoryID;
}
