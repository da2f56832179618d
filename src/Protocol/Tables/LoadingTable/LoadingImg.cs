namespace TBL.LoadingTable;

/// <summary>A picture, drawn by weight within its group.</summary>
[Sheet]
public sealed partial class LoadingImg
{
    [Key] public readonly int LoadingImgID;
    public readonly int LoadingImgGroup; // the group the picture belongs to
    public readonly short LoadingImgWeight; // the picture's weight within its group
    public readonly string LoadingImgPath; // asset path of the picture, resolved by the asset-bundle manager
}
