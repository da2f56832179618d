using System.Numerics;

namespace Engine;

/// <summary>What posing changes of a vertex, as the drawing device takes it.</summary>
public record struct PosedVertex(Vector3 Position, Vector3 Normal);
