using System.Numerics;

namespace Engine;

/// <summary>How far each vertex moves when the shape is fully on.</summary>
public sealed record BlendShape(string Name, Vector3[] Offsets);
