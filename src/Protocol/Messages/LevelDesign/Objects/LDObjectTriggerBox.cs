/*
 * Adds a box volume to a placed object, whose id, position, heading and active flag come from
 * LDObjectBase; client and server have separate collider sizes.
 */
using System.Numerics;

namespace LevelDesign;

/// <summary>A box that reports who enters it.</summary>
[Wire(0xD64FC0F8)]
public partial class LDObjectTriggerBox : LDObjectBase
{
    public bool _colliderEnabled;
    public bool _ColliderIsTrigger;
    public Vector3 _localScale;
    public Vector3 _serverColliderCenter;
    public Vector3 _serverColliderSize;
    public float _serverColliderRadian;
    public Vector3 _clientColliderSize;
    public float _clientColliderRadius;
}
