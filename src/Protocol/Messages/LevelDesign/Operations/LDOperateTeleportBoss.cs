namespace LevelDesign;

/// <summary>Puts the player before the boss.</summary>
[Wire(0x36AA68D7)]
public partial class LDOperateTeleportBoss : LDOperateBase;
