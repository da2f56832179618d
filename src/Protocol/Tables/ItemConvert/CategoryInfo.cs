namespace TBL.ItemConvert;

/// <summary>A tab of the converter.</summary>
[Sheet]
public sealed partial class CategoryInfo
{
    [Key] public readonly int CategoryID;
    public readonly eItemConvertCategory CategoryType; // the category whose recipes the tab lists
    public readonly int CategoryName; // text id of the tab label
}
