namespace TBL.MessagePopupTable;

/// <summary>How a message popup looks and what it says; the codes that servers return are such ids.</summary>
[Sheet]
public sealed partial class MessagePopup
{
    [Key] public readonly int PopUpID;
    public readonly short PopUpType;
    public readonly short ButtonGroupType;
    public readonly int AutoDestroyTime;
    public readonly int TitleMsgID;
    public readonly int ContentMsgID;
    [Length(2)] public readonly int[] ButtonMsgID;
    [Length(2)] public readonly string[] IconPath;
    public readonly bool isOutsideTouchClose;
}
