namespace LevelDesign;

/// <summary>All objects of some groups are gone.</summary>
[Wire(0xF0EC64AF)]
public partial class LDConditionSpawnClearGroup : LDConditionBase
{
    public int[] _spawnGroups;
}
