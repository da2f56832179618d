namespace TBL.ItemMake;

/// <summary>A tab of the make screen.</summary>
[Sheet]
public sealed partial class MakeCategoryInfo
{
    [Key] public readonly eMakeItemType MakeItemType;
    public readonly string MainCategoryImage;
    [Length(4)] public readonly eMakeItemSubType[] SubCategoryType;
    [Length(4)] public readonly string[] Image;
}
