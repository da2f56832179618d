namespace LevelDesign;

/// <summary>Plays an animation of the player.</summary>
[Wire(0x3B5D8AC2)]
public partial class LDOperatePlayerAnimState : LDOperateBase
{
    public string _animationName;
}
