namespace TBL.ClientOnlyTable;

/// <summary>Popups that follow a cut scene.</summary>
[Sheet]
public sealed partial class CutscenePopup
{
    [Key] public readonly int CutscenePopupID;
    public readonly eCutscenePopupType CutscenePopupType;
    public readonly bool CutscenePopupUse; // the popup is in use
    public readonly int DefaultMessage; // word id of the popup's text
    public readonly int ItemCheckMessage; // word id of the text under the starter items of a welcome popup
}
