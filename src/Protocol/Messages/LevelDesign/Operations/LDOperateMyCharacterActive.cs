namespace LevelDesign;

/// <summary>Shows or hides the player's own character.</summary>
[Wire(0xAD0EAB25)]
public partial class LDOperateMyCharacterActive : LDOperateBase
{
    public bool _active;
}
