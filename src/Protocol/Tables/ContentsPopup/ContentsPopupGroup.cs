namespace TBL.ContentsPopup;

/// <summary>Popups that announce something together.</summary>
[Sheet]
public sealed partial class ContentsPopupGroup
{
    [Key] public readonly int ID; // group id, as announced by the field server
    [Length(4)] public readonly int[] ContentsPopupID; // the group's contents pop-ups (TBL.ContentsPopup.ContentsPopup ids) in order
    [Length(3)] public readonly eWorldType[] HideWorldType; // world types in which the group's pop-up is not opened at once
    public readonly bool isPopup; // the group opens the contents pop-up screen
    public readonly int NonPopupMessagePopupID; // message-popup id opened instead when isPopup is false
}
