namespace Engine;

/// <summary>What a shader property holds.</summary>
internal enum ShaderValueKind
{
    Float,
    Int,
    Vector,
    Matrix,
    Texture,
    /// <summary>Scale and offset of a texture's coordinates.</summary>
    Tiling,
}
