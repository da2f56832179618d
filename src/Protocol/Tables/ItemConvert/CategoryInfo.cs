namespace TBL.ItemConvert;

/// <summary>A tab of the converter.</summary>
[Sheet]
public sealed partial class CategoryInfo
{
    [Key] public readonly int CategoryID;
    public readonly eItemConvertCategory CategoryType;
    public readonly int CategoryName;
}
