namespace TBL.ContentsPopup;

/// <summary>Popups that announce something together.</summary>
[Sheet]
public sealed partial class ContentsPopupGroup
{
    /// <summary>Group id, as announced by the field server.</summary>
    [Key] public readonly int ID;
    /// <summary>The group's contents pop-ups (TBL.ContentsPopup.ContentsPopup ids) in order.</summary>
    [Length(4)] public readonly int[] ContentsPopupID;
    /// <summary>World types in which the group's pop-up is not opened at once.</summary>
    [Length(3)] public readonly eWorldType[] HideWorldType;
    /// <summary>The group opens the contents pop-up screen.</summary>
    public readonly bool isPopup;
    /// <summary>Message-popup id opened instead when isPopup is false.</summary>
    public readonly int NonPopupMessagePopupID;
}
