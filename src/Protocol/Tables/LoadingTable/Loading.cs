namespace TBL.LoadingTable;

/// <summary>The tips and pictures of the loading screen by kind of world.</summary>
[Sheet]
public sealed partial class Loading
{
    [Key] public readonly int ID;
    public readonly eWorldType WorldType; // the kind of world whose loading screen the row dresses
    public readonly int LodingTipGroup; // the group of LoadingTip rows to draw the tip from
    public readonly int LodingImgGroup; // the group of LoadingImg rows to draw the picture from
}
