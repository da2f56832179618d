namespace TBL.LoadingTable;

/// <summary>The tips and pictures of the loading screen by kind of world.</summary>
[Sheet]
public sealed partial class Loading
{
    [Key] public readonly int ID;
    public readonly eWorldType WorldType;
    public readonly int LodingTipGroup;
    public readonly int LodingImgGroup;
}
