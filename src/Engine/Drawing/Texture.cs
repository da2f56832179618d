using Maths;

namespace Engine;

/// <summary>A picture that materials, sprites and canvases draw with. Coordinates (0, 0) mean its top left corner.</summary>
public class Texture : EngineObject
{
    private static readonly Material s_copy = new("Copy");

    private static Texture? s_white;

    /// <param name="pixels">Four bytes a pixel, rows from the top.</param>
    public Texture(int width, int height, byte[]? pixels = null)
    {
        Width = width;
        Height = height;
        Pixels = pixels;
    }

    /// <summary>Stands in where none is set.</summary>
    public static Texture White => s_white = s_white.Live() ?? new Texture(1, 1, [255, 255, 255, 255]) { Name = "White" };

    public int Width { get; }

    public int Height { get; }

    /// <summary>Four bytes a pixel, rows from the top; kept so that code can read them without a drawing device.</summary>
    public byte[]? Pixels
    {
        get
        {
            // Whatever it unpacks them from is not needed again.
            if (Unpack is { } unpack) (field, Unpack) = (unpack(), null);
            return field;
        }
        private set;
    }

    /// <summary>Makes the pixels once somebody asks for them.</summary>
    internal Func<byte[]>? Unpack { private get; set; }

    /// <summary>Repeats outside 0 to 1 instead of holding the edge.</summary>
    public bool Repeats { get; set; }

    /// <summary>Shows single pixels when drawn large.</summary>
    public bool Sharp { get; set; }

    /// <summary>Keeps smaller copies for drawing far away.</summary>
    public bool Mipmaps { get; set; }

    /// <summary>Grows with each change of the pixels.</summary>
    internal int Version { get; private set; } = 1;

    /// <summary>What the drawing device keeps for this texture.</summary>
    internal object? Device { get; set; }

    /// <summary>The colour of a pixel, counted from the top left; clear when the pixels were not kept.</summary>
    public Color GetPixel(int x, int y)
    {
        if (Pixels is null) return Color.Clear;
        var at = (Math.Clamp(y, 0, Height - 1) * Width + Math.Clamp(x, 0, Width - 1)) * 4;
        return Color.FromBytes(Pixels[at], Pixels[at + 1], Pixels[at + 2], Pixels[at + 3]);
    }

    /// <summary>Replaces the picture, or has changed pixels drawn from now on.</summary>
    public void SetPixels(byte[] pixels)
    {
        if (pixels.Length != Width * Height * 4) throw new ArgumentException($"{Name}: {pixels.Length} bytes for {Width} × {Height} pixels.");
        (Pixels, Unpack) = (pixels, null);
        Version++;
    }

    /// <summary>Draws the picture over a whole target, or over the window, through a material that reads it as "_MainTex".</summary>
    public void DrawTo(RenderTexture? destination, Material? material = null) =>
        Host.Current.Settings.Graphics.Fill(this, destination.Live() ?? Host.Current.Drawing.WindowTarget, material.Live() ?? s_copy);

    internal override void Remove() => Host.Running?.Settings.Graphics.Forget(this);
}
