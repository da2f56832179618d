namespace Engine;

/// <summary>A texture that cameras and post passes draw to.</summary>
public sealed class RenderTexture(int width, int height, bool depth = true) : Texture(Math.Max(1, width), Math.Max(1, height))
{
    /// <summary>True when near things hide far ones in it.</summary>
    public bool HasDepth { get; } = depth;
}
