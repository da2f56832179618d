namespace TBL.PropTable;

/// <summary>A prop that opens a screen.</summary>
[Sheet]
public sealed partial class UIPopupProp
{
    /// <summary>The prop's table id.</summary>
    [Key] public readonly int ID;
    public readonly int ContentsID;
    /// <summary>Asset-bundle key of the object shown on the prop while it is locked.</summary>
    public readonly string LockPath;
}
