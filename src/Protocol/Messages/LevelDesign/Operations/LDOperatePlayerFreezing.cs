namespace LevelDesign;

/// <summary>Takes the control of its character from the player, or gives it back.</summary>
[Wire(0xEA5AEC76)]
public partial class LDOperatePlayerFreezing : LDOperateBase
{
    public bool _isFreeze;
}
