using System.Numerics;

namespace Engine.Backend.Raylib;

/// <summary>What posing leaves as it is of a vertex.</summary>
internal readonly record struct SurfaceVertex(Vector2 Uv, uint Color);
