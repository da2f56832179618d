/*
 * Adds only centre and radius, since a sphere needs no direction.
 */
using System.Numerics;

namespace Shared.CharacterModel;

/// <summary>A sphere.</summary>
[Wire(0x339C33CF)]
public partial class SphereCollider : Collider
{
    public Vector3 center;
    public float radius;
}
