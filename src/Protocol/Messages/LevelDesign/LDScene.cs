namespace LevelDesign;

/// <summary>What the designers of a level placed in it, and what happens there.</summary>
[Wire(0x93291C65)]
public partial class LDScene
{
    /// <summary>The scenes that this level serves.</summary>
    public int[] _Scene_Path_ID;

    public eWorldType _world_type = eWorldType.NONE;

    /// <summary>The row of the level, such as its zone.</summary>
    public int _tbl_id;

    public float _cutscene_duration;
    public LDNodeObject[] _nodes;
    public LDNodeRoaming[] _nodeRoamings;
    public List<LDConditionBase> _conditions;
    public List<LDObjectBase> _objects;
    public LDSpawnGroup[] _spawn_groups;
    public LDRandomSpawnObject[] _random_spawn_objects;
    public LDLaneSpawnObject[] _lane_spawn_objects;
    public LDBattlePlayerSpawnInfo[] _battle_player_spawn_infos;
    public LDPlayerSpawnInfo[] _playerSpawnPoints;
    public LDPlayerSpawnInfo[] _bossSpawnPoints;
    public LDSummonSpawnInfo[] _summonSpawnPoints;
    public LDBossBattleArea bossBattleArea;
}
