namespace TBL.ClientOnlyTable;

/// <summary>Under which category the character page lists a stat.</summary>
[Sheet]
public sealed partial class UIStatCategoryOrder
{
    [Key] public readonly eStatType Type;
    public readonly eUIStatCategoryType StatCategoryType;
    public readonly int CategoryTypeNameID;
    public readonly short CategoryTypeSortOrder;
    public readonly string StatCategoryIcon;
}
