namespace TBL.Shop;

/// <summary>A product of another sheet that the shop features.</summary>
[Sheet]
public sealed partial class HotAndNew
{
    [Key] public readonly int HotAndNewID;
    public readonly int ShopSubGroupID;
    public readonly eCashShopCategoryType ShopCategory;
    public readonly int Description;
    public readonly int SubCategoryID;
}
