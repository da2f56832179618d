namespace TBL.ContentsPopup;

/// <summary>A kind of notice in the guide.</summary>
[Sheet]
public sealed partial class GuideNotification
{
    [Key] public readonly eGuideNotifyType GuideNotifyType;
    public readonly int NotifyDescID; // text id of the notice text
    public readonly int MessagePopupID; // message-popup id opened on tap when there is no content to open
    public readonly int ContentsTableID; // TBL.ContentsTable.Contents id opened on tap
    public readonly bool IsRemoveAfterConfirm; // the notice disappears once confirmed
    public readonly string IconResourcePath; // icon sprite name in "AT_HUD"
    public readonly string IconBGColor; // colour RRGGBB of the icon background
    public readonly string TextColor; // colour RRGGBB of the notice text
}
