namespace TBL.ItemMake;

/// <summary>A tab of the make screen.</summary>
[Sheet]
public sealed partial class MakeCategoryInfo
{
    [Key] public readonly eMakeItemType MakeItemType;
    public readonly string MainCategoryImage; // sprite name of the main tab's icon in the shared UI icon atlas
    [Length(4)] public readonly eMakeItemSubType[] SubCategoryType; // sub categories of this main category, in tab order
    [Length(4)] public readonly string[] Image; // sprite names of the sub tab icons, in the order of the shown sub tabs
}
