namespace LevelDesign;

/// <summary>Puts the player at the next stage.</summary>
[Wire(0x0A4E447A)]
public partial class LDOperateTeleportNextStage : LDOperateBase;
