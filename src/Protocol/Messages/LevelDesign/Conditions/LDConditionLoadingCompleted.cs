namespace LevelDesign;

/// <summary>Somebody has loaded the level.</summary>
[Wire(0xFF9C00C4)]
public partial class LDConditionLoadingCompleted : LDConditionBase;
