namespace TBL.ContentsPopup;

/// <summary>Popups that announce something together.</summary>
[Sheet]
public sealed partial class ContentsPopupGroup
{
    [Key] public readonly int ID;
    [Length(4)] public readonly int[] ContentsPopupID;
    [Length(3)] public readonly eWorldType[] HideWorldType;
    public readonly bool isPopup;
    public readonly int NonPopupMessagePopupID;
}
