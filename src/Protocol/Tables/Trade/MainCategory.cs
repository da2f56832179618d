namespace TBL.Trade;

/// <summary>A tab of the market.</summary>
[Sheet]
public sealed partial class MainCategory
{
    [Key] public readonly short ID;
    public readonly int MainCategoryName; // text id of the main tab's label
    public readonly bool UseGradeFilter; // the tab offers the grade filter
    public readonly bool UseEnchantFilter; // the tab offers the enchant filter
    public readonly bool UseOpenFilter; // the tab offers the option-opened filter
    public readonly bool UseGemSlotFilter; // the tab offers the gem-slot filter
    public readonly bool UseSubCategory; // the tab has sub tabs
    public readonly eInvenItemType ViewItemType; // item kind that the tab lists when it has no sub tabs
    public readonly short SubCategoryGroupID; // the group of SubCategory rows that form its sub tabs
}
