using System.Numerics;

namespace LevelDesign;

/// <summary>The start or the end of a lane.</summary>
[Wire]
public partial struct LDLaneSpawnObject
{
    public int _laneNumber;
    public Vector3 _spawnPosition;
    public float _radY;
    public bool _isStartPosition;
}
