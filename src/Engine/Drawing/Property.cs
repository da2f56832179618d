using System.Numerics;

namespace Engine;

/// <summary>
/// A value that a shader reads: numbers, a matrix, or a texture with the scale (x, y) and offset (z, w) of its coordinates.
/// </summary>
internal record struct Property(PropertyId Id, Vector4 Value, Texture? Texture, Matrix4x4 Matrix)
{
    /// <summary>Leaves texture coordinates as they are.</summary>
    public static readonly Vector4 PlainTiling = new(1, 1, 0, 0);
}
