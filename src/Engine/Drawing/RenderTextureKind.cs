namespace Engine;

/// <summary>What a render texture holds.</summary>
public enum RenderTextureKind
{
    /// <summary>Colours, with depth beside them so that near things hide far ones.</summary>
    ColorAndDepth,
    Color,
    /// <summary>Depth alone, which shaders may read.</summary>
    Depth,
}
