namespace LevelDesign;

/// <summary>What appeared at a place is gone.</summary>
[Wire(0x9C410141)]
public partial class LDConditionSpawnClear : LDConditionBase
{
    public int _spawner_network_scene_id;
}
