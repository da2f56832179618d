/*
 * Describes the area by position, heading and scale, with separate collider sizes for client and
 * server; a collider centre is given for the server alone.
 */
using System.Numerics;

namespace LevelDesign;

/// <summary>Where a boss is fought.</summary>
[Wire]
public partial struct LDBossBattleArea
{
    public Vector3 Position;
    public float radY;
    public Vector3 _localScale;
    public Vector3 _clientColliderSize;
    public Vector3 _serverColliderCenter;
    public Vector3 _serverColliderSize;
    public float _serverColliderRadian;
}
