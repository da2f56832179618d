namespace TBL.Shop;

/// <summary>A product of another sheet that the shop features.</summary>
[Sheet]
public sealed partial class HotAndNew
{
    [Key] public readonly int HotAndNewID;
    public readonly int ShopSubGroupID; // the sub-tab of the featured page under which it is listed
    public readonly eCashShopCategoryType ShopCategory; // the category of the featured product
    public readonly int Description;
    public readonly int SubCategoryID; // the featured product's key in the sheet of that category
}
