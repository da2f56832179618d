/*
 * Ties a position and heading to a summoner, which is given by id and object type together.
 */
using System.Numerics;
using MultiGame;

namespace LevelDesign;

/// <summary>Where summoned characters appear.</summary>
[Wire]
public partial struct LDSummonSpawnInfo
{
    public int SummonerId;
    public eObjectType SummonerType;
    public Vector3 Position;
    public float radY;
}
