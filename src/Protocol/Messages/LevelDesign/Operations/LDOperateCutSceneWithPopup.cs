namespace LevelDesign;

/// <summary>Plays a cut scene and opens popups after it.</summary>
[Wire(0xA74445C2)]
public partial class LDOperateCutSceneWithPopup : LDOperateBase
{
    public int _resourceID;
    public int _tblID;
    public bool _isHidePlayer;
    public int[] _popupList;
}
