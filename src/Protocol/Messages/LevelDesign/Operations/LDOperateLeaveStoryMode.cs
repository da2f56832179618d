namespace LevelDesign;

/// <summary>Leaves the story.</summary>
[Wire(0x5B54DFC2)]
public partial class LDOperateLeaveStoryMode : LDOperateBase;
