using System.Numerics;

namespace Engine;

/// <summary>Where a ray or a moving shape met a collider; the normal points away from the collider.</summary>
public readonly record struct RayHit(Collider Collider, Vector3 Point, Vector3 Normal, float Distance);
