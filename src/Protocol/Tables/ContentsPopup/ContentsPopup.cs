namespace TBL.ContentsPopup;

/// <summary>A popup that announces a part of the game.</summary>
[Sheet]
public sealed partial class ContentsPopup
{
    [Key] public readonly int ID;
    /// <summary>Text id of the content's name.</summary>
    public readonly int ContentsName;
    /// <summary>Icon sprite path of the pop-up's picture.</summary>
    public readonly string ImgPath;
    /// <summary>Text id of the description.</summary>
    public readonly int ContentsDesc;
    /// <summary>Text id of the confirm button.</summary>
    public readonly int ButtonText;
    /// <summary>TBL.ContentsTable.Contents id followed on confirm.</summary>
    public readonly int ContentsTableID;
    public readonly int subContentsTableID;
    /// <summary>Icon of the pop-up's guide notice (sprite of "AT_HUD").</summary>
    public readonly string IconResourcePath;
}
