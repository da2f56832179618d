namespace LevelDesign;

/// <summary>A player leaves the level.</summary>
[Wire(0x71C888B5)]
public partial class LDConditionPlayerLeaveScene : LDConditionBase;
