namespace LevelDesign;

/// <summary>Moves the player to another level.</summary>
[Wire(0x20FF77E9)]
public partial class LDOperateLoadScene : LDOperateBase
{
    public eWorldType _worldType = eWorldType.NONE;
    public int _zoneID;
    public int _targetWarpGateID;
}
