namespace TBL.ItemConvert;

/// <summary>A tab of the converter.</summary>
[Sheet]
public sealed partial class CategoryInfo
{
    [Key] public readonly int CategoryID;
    /// <summary>The category whose recipes the tab lists.</summary>
    public readonly eItemConvertCategory CategoryType;
    /// <summary>Text id of the tab label.</summary>
    public readonly int CategoryName;
}
