namespace TBL.ContentsPopup;

/// <summary>A popup that announces a part of the game.</summary>
[Sheet]
public sealed partial class ContentsPopup
{
    [Key] public readonly int ID;
    public readonly int ContentsName; // text id of the content's name
    public readonly string ImgPath; // icon sprite path of the pop-up's picture
    public readonly int ContentsDesc; // text id of the description
    public readonly int ButtonText; // text id of the confirm button
    public readonly int ContentsTableID; // TBL.ContentsTable.Contents id followed on confirm
    public readonly int subContentsTableID;
    public readonly string IconResourcePath; // icon of the pop-up's guide notice (sprite of "AT_HUD")
}
