namespace TBL.ContentsPopup;

/// <summary>A kind of notice in the guide.</summary>
[Sheet]
public sealed partial class GuideNotification
{
    [Key] public readonly eGuideNotifyType GuideNotifyType;
    public readonly int NotifyDescID;
    public readonly int MessagePopupID;
    public readonly int ContentsTableID;
    public readonly bool IsRemoveAfterConfirm;
    public readonly string IconResourcePath;
    public readonly string IconBGColor;
    public readonly string TextColor;
}
