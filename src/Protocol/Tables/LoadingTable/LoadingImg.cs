namespace TBL.LoadingTable;

/// <summary>A picture, drawn by weight within its group.</summary>
[Sheet]
public sealed partial class LoadingImg
{
    [Key] public readonly int LoadingImgID;
    public readonly int LoadingImgGroup;
    public readonly short LoadingImgWeight;
    public readonly string LoadingImgPath;
}
