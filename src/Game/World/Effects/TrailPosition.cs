using System.Numerics;

namespace Game;

/// <summary>An edge that a <see cref="QXTrailMesh"/> has passed.</summary>
/// <param name="Time">By the trail's own clock.</param>
internal readonly record struct TrailPosition(float Time, Vector3 Start, Vector3 End);
