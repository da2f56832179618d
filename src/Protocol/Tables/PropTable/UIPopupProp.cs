namespace TBL.PropTable;

/// <summary>A prop that opens a screen.</summary>
[Sheet]
public sealed partial class UIPopupProp
{
    [Key] public readonly int ID; // the prop's table id
    public readonly int ContentsID;
    public readonly string LockPath; // asset-bundle key of the object shown on the prop while it is locked
}
