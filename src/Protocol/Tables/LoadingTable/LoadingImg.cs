namespace TBL.LoadingTable;

/// <summary>A picture, drawn by weight within its group.</summary>
[Sheet]
public sealed partial class LoadingImg
{
    [Key] public readonly int LoadingImgID;
    /// <summary>The group the picture belongs to.</summary>
    public readonly int LoadingImgGroup;
    /// <summary>The picture's weight within its group.</summary>
    public readonly short LoadingImgWeight;
    /// <summary>Asset path of the picture, resolved by the asset-bundle manager.</summary>
    public readonly string LoadingImgPath;
}
