namespace TBL.PropTable;

/// <summary>A prop that opens a screen.</summary>
[Sheet]
public sealed partial class UIPopupProp
{
    public readonly int ID;
    public readonly int ContentsID;
    [Key] public readonly string LockPath;
}
