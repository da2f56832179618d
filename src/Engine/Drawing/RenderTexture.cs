namespace Engine;

/// <summary>A texture that cameras and post passes draw to.</summary>
public sealed class RenderTexture(int width, int height, RenderTextureKind kind = RenderTextureKind.ColorAndDepth)
    : Texture(Math.Max(1, width), Math.Max(1, height))
{
    public RenderTextureKind Kind { get; } = kind;

    /// <summary>Lends a texture for passes within a frame; its old picture may still be in it.</summary>
    public static RenderTexture Borrow(int width, int height, RenderTextureKind kind = RenderTextureKind.Color) =>
        Host.Current.Drawing.Targets.Borrow(Math.Max(1, width), Math.Max(1, height), kind);

    public void Return() => Host.Current.Drawing.Targets.Return(this);
}
