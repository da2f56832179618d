using System.Numerics;
using Shared;

namespace LevelDesign;

/// <summary>Where the players of a team appear.</summary>
[Wire]
public partial struct LDBattlePlayerSpawnInfo
{
    public Vector3 Position;
    public float radY;
    public eTeamType TeamType;
    public ePositionType PositionType;
}
