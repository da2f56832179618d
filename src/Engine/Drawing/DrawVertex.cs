using System.Numerics;

namespace Engine;

/// <summary>A corner of flat geometry; the colour is four bytes, red first.</summary>
public readonly record struct DrawVertex(Vector3 Position, Vector2 Uv, uint Color);
