using System.Numerics;

namespace LevelDesign;

/// <summary>Objects that appear together.</summary>
[Wire]
public partial struct LDSpawnGroup
{
    public int _groupID;
    public int _changeLevel;
    public Vector3 _groupPosition;
    public float _radY;

    /// <summary>The objects by their network scene ids.</summary>
    public int[]? _spawnObjectList;

    public int[]? _MonsterGroupConditionIdList;
    public bool _isRespawn;
    public float _respawnTime;
}
