using System.Drawing;
using System.Numerics;

namespace Engine;

/// <summary>A sprite of a stored atlas; border and place in pixels.</summary>
public readonly record struct AtlasEntry(string Name, Rectangle Place, Vector4 Border, float Density);
