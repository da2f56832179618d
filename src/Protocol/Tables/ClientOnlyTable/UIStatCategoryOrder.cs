namespace TBL.ClientOnlyTable;

/// <summary>Under which category the character page lists a stat.</summary>
[Sheet]
public sealed partial class UIStatCategoryOrder
{
    [Key] public readonly eStatType Type;
    /// <summary>The category it is listed under.</summary>
    public readonly eUIStatCategoryType StatCategoryType;
    /// <summary>Word id of the category's title.</summary>
    public readonly int CategoryTypeNameID;
    /// <summary>A row with a value of 0 or below is not listed.</summary>
    public readonly short CategoryTypeSortOrder;
    /// <summary>Sprite name of the category icon in the atlas "AT_Common".</summary>
    public readonly string StatCategoryIcon;
}
