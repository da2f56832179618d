namespace TBL.Trade;

/// <summary>A tab of the market.</summary>
[Sheet]
public sealed partial class MainCategory
{
    [Key] public readonly short ID;
    public readonly int MainCategoryName;
    public readonly bool UseGradeFilter;
    public readonly bool UseEnchantFilter;
    public readonly bool UseOpenFilter;
    public readonly bool UseGemSlotFilter;
    public readonly bool UseSubCategory;
    public readonly eInvenItemType ViewItemType;
    public readonly short SubCategoryGroupID;
}
