namespace LevelDesign;

/// <summary>Remembers where the player is.</summary>
[Wire(0xC245C7C0)]
public partial class LDOperateCurrentSavePosition : LDOperateBase;
