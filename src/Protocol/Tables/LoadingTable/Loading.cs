namespace TBL.LoadingTable;

/// <summary>The tips and pictures of the loading screen by kind of world.</summary>
[Sheet]
public sealed partial class Loading
{
    [Key] public readonly int ID;
    /// <summary>The kind of world whose loading screen the row dresses.</summary>
    public readonly eWorldType WorldType;
    /// <summary>The group of LoadingTip rows to draw the tip from.</summary>
    public readonly int LodingTipGroup;
    /// <summary>The group of LoadingImg rows to draw the picture from.</summary>
    public readonly int LodingImgGroup;
}
