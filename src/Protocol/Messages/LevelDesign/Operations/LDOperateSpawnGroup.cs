namespace LevelDesign;

/// <summary>Lets groups of objects appear.</summary>
[Wire(0x4FAD461E)]
public partial class LDOperateSpawnGroup : LDOperateBase
{
    public int[] _target_group_ids;
}
