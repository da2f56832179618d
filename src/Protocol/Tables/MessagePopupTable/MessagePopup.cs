namespace TBL.MessagePopupTable;

/// <summary>How a message popup looks and what it says; the codes that servers return are such ids.</summary>
[Sheet]
public sealed partial class MessagePopup
{
    [Key] public readonly int PopUpID;
    public readonly EUIMsgPopup PopUpType;
    public readonly EUIMsgPopupButtonGroup ButtonGroupType;
    /// <summary>Seconds after which the popup closes by itself.</summary>
    public readonly int AutoDestroyTime;
    /// <summary>Message id of the title.</summary>
    public readonly int TitleMsgID;
    /// <summary>Message id of the content.</summary>
    public readonly int ContentMsgID;
    /// <summary>Message ids for the buttons.</summary>
    [Length(2)] public readonly int[] ButtonMsgID;
    [Length(2)] public readonly string[] IconPath;
    /// <summary>A touch outside the popup closes it.</summary>
    public readonly bool isOutsideTouchClose;
}
