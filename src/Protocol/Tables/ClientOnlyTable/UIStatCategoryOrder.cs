namespace TBL.ClientOnlyTable;

/// <summary>Under which category the character page lists a stat.</summary>
[Sheet]
public sealed partial class UIStatCategoryOrder
{
    [Key] public readonly eStatType Type;
    public readonly eUIStatCategoryType StatCategoryType; // the category it is listed under
    public readonly int CategoryTypeNameID; // word id of the category's title
    public readonly short CategoryTypeSortOrder; // a row with a value of 0 or below is not listed
    public readonly string StatCategoryIcon; // sprite name of the category icon in the atlas "AT_Common"
}
