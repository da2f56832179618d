namespace TBL.ContentsPopup;

/// <summary>A popup that announces a part of the game.</summary>
[Sheet]
public sealed partial class ContentsPopup
{
    [Key] public readonly int ID;
    public readonly int ContentsName;
    public readonly string ImgPath;
    public readonly int ContentsDesc;
    public readonly int ButtonText;
    public readonly int ContentsTableID;
    public readonly int subContentsTableID;
    public readonly string IconResourcePath;
}
