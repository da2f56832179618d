/*
 * Adds centre, radius and height to the base collider's type and trigger flag.
 */
using System.Numerics;

namespace Shared.CharacterModel;

/// <summary>A capsule.</summary>
[Wire(0xD6B5190D)]
public partial class CapsuleCollider : Collider
{
    public Vector3 center;
    public float radius;
    public float height;
}
