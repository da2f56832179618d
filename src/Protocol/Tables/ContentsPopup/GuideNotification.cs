namespace TBL.ContentsPopup;

/// <summary>A kind of notice in the guide.</summary>
[Sheet]
public sealed partial class GuideNotification
{
    [Key] public readonly eGuideNotifyType GuideNotifyType;
    /// <summary>Text id of the notice text.</summary>
    public readonly int NotifyDescID;
    /// <summary>Message-popup id opened on tap when there is no content to open.</summary>
    public readonly int MessagePopupID;
    /// <summary>TBL.ContentsTable.Contents id opened on tap.</summary>
    public readonly int ContentsTableID;
    /// <summary>The notice disappears once confirmed.</summary>
    public readonly bool IsRemoveAfterConfirm;
    /// <summary>Icon sprite name in "AT_HUD".</summary>
    public readonly string IconResourcePath;
    /// <summary>Colour RRGGBB of the icon background.</summary>
    public readonly string IconBGColor;
    /// <summary>Colour RRGGBB of the notice text.</summary>
    public readonly string TextColor;
}
