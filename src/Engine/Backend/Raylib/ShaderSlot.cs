using System.Numerics;

namespace Engine.Backend.Raylib;

/// <summary>Where a compiled shader takes one of its properties, and what it was last given.</summary>
internal sealed record ShaderSlot(ShaderProperty Property, int Location, int TextureUnit)
{
    public Vector4 Given { get; set; } = new(float.NaN);
}
