namespace TBL.Trade;

/// <summary>A tab of the market.</summary>
[Sheet]
public sealed partial class MainCategory
{
    [Key] public readonly short ID;
    /// <summary>Text id of the main tab's label.</summary>
    public readonly int MainCategoryName;
    /// <summary>The tab offers the grade filter.</summary>
    public readonly bool UseGradeFilter;
    /// <summary>The tab offers the enchant filter.</summary>
    public readonly bool UseEnchantFilter;
    /// <summary>The tab offers the option-opened filter.</summary>
    public readonly bool UseOpenFilter;
    /// <summary>The tab offers the gem-slot filter.</summary>
    public readonly bool UseGemSlotFilter;
    /// <summary>The tab has sub tabs.</summary>
    public readonly bool UseSubCategory;
    /// <summary>Item kind that the tab lists when it has no sub tabs.</summary>
    public readonly eInvenItemType ViewItemType;
    /// <summary>The group of SubCategory rows that form its sub tabs.</summary>
    public readonly short SubCategoryGroupID;
}
