namespace Engine;

/// <summary>A texture that cameras and post passes draw to.</summary>
public sealed class RenderTexture(int width, int height, RenderTextureKind kind = RenderTextureKind.ColorAndDepth)
    : Texture(Math.Max(1, width), Math.Max(1, height))
{
    public RenderTextureKind Kind { get; } = kind;
}
