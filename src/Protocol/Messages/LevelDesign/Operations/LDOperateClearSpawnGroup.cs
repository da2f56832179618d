namespace LevelDesign;

/// <summary>Removes groups of objects.</summary>
[Wire(0xD2A5F293)]
public partial class LDOperateClearSpawnGroup : LDOperateBase
{
    public int[] _targetList;
}
