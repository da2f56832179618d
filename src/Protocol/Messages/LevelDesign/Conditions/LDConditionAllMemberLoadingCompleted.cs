namespace LevelDesign;

/// <summary>Everybody has loaded the level.</summary>
[Wire(0x7B574401)]
public partial class LDConditionAllMemberLoadingCompleted : LDConditionBase;
