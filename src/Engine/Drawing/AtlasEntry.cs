using System.Numerics;

namespace Engine;

/// <summary>A sprite of a stored atlas; size and border in pixels.</summary>
public readonly record struct AtlasEntry(string Name, int Width, int Height, Vector4 Border, float Density);
