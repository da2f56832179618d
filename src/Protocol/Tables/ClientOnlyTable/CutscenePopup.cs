namespace TBL.ClientOnlyTable;

/// <summary>Popups that follow a cut scene.</summary>
[Sheet]
public sealed partial class CutscenePopup
{
    [Key] public readonly int CutscenePopupID;
    public readonly eCutscenePopupType CutscenePopupType;
    public readonly bool CutscenePopupUse;
    public readonly int DefaultMessage;
    public readonly int ItemCheckMessage;
}
