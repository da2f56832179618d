namespace Engine;

/// <summary>A picture that materials, sprites and canvases draw with.</summary>
public class Texture : EngineObject
{
    public Texture(int width, int height, byte[]? pixels = null)
    {
        Width = width;
        Height = height;
        Pixels = pixels;
    }

    public int Width { get; }

    public int Height { get; }

    /// <summary>Four bytes a pixel, rows from the top; kept so that code can read them without a drawing device.</summary>
    public byte[]? Pixels { get; private set; }
}
