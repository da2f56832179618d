namespace TBL.ItemMake;

/// <summary>A tab of the make screen.</summary>
[Sheet]
public sealed partial class MakeCategoryInfo
{
    [Key] public readonly eMakeItemType MakeItemType;
    /// <summary>Sprite name of the main tab's icon in the shared UI icon atlas.</summary>
    public readonly string MainCategoryImage;
    /// <summary>Sub categories of this main category, in tab order.</summary>
    [Length(4)] public readonly eMakeItemSubType[] SubCategoryType;
    /// <summary>Sprite names of the sub tab icons, in the order of the shown sub tabs.</summary>
    [Length(4)] public readonly string[] Image;
}
