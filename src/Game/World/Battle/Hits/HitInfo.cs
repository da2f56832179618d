using System.Numerics;

namespace Game;

/// <summary>Where a body was hit, and the way out of it there.</summary>
public readonly record struct HitInfo(Vector3 hitPoint, Vector3 hitNormal);
