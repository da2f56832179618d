using MultiGame;

namespace LevelDesign;

/// <summary>A place where one of several objects appears.</summary>
[Wire]
public partial struct LDRandomSpawnObject
{
    public NetworkSceneId _networkSceneId;
    public eObjectType _objectType;
    public RandomSpawnObjectValue[]? _random;
    public float _initialSpawnWaitTime;
    public float _respawnTime;
    public PositionWithRadY[]? _spawnPositions;
}
