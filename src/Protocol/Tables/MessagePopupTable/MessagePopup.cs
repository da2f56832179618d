namespace TBL.MessagePopupTable;

/// <summary>How a message popup looks and what it says; the codes that servers return are such ids.</summary>
[Sheet]
public sealed partial class MessagePopup
{
    [Key] public readonly int PopUpID;
    public readonly EUIMsgPopup PopUpType;
    public readonly EUIMsgPopupButtonGroup ButtonGroupType;
    public readonly int AutoDestroyTime; // seconds after which the popup closes by itself
    public readonly int TitleMsgID; // message id of the title
    public readonly int ContentMsgID; // message id of the content
    [Length(2)] public readonly int[] ButtonMsgID; // message ids for the buttons
    [Length(2)] public readonly string[] IconPath;
    public readonly bool isOutsideTouchClose; // a touch outside the popup closes it
}
