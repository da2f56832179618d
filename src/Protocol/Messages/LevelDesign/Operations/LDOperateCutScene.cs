/*
 * Names the scene by a resource id and a table id, with a flag for hiding the player.
 */
namespace LevelDesign;

/// <summary>Plays a cut scene.</summary>
[Wire(0xD7F889D0)]
public partial class LDOperateCutScene : LDOperateBase
{
    public int _resourceID;
    public int _tblID;
    public bool _isHidePlayer;
}
