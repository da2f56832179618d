namespace TBL.ClientOnlyTable;

/// <summary>Popups that follow a cut scene.</summary>
[Sheet]
public sealed partial class CutscenePopup
{
    [Key] public readonly int CutscenePopupID;
    public readonly eCutscenePopupType CutscenePopupType;
    /// <summary>The popup is in use.</summary>
    public readonly bool CutscenePopupUse;
    /// <summary>Word id of the popup's text.</summary>
    public readonly int DefaultMessage;
    /// <summary>Word id of the text under the starter items of a welcome popup.</summary>
    public readonly int ItemCheckMessage;
}
