using System.Drawing;
using System.Runtime.InteropServices;
using Color = Maths.Color;

namespace Engine;

/// <summary>A picture that materials, sprites and canvases draw with. Coordinates (0, 0) mean its top left corner.</summary>
public class Texture : EngineObject
{
    private static readonly Material s_copy = new("Copy");

    private static Texture? s_white;

    private byte[]? _pixels;

    /// <param name="pixels">Four bytes a pixel, rows from the top.</param>
    public Texture(int width, int height, byte[]? pixels = null)
    {
        Width = width;
        Height = height;
        _pixels = pixels;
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
            if (_pixels is null && Packed is { } packed)
            {
                _pixels = new byte[Width * Height * 4];
                PackedPixels.Unpack(packed, MemoryMarshal.Cast<byte, uint>(_pixels.AsSpan()));
            }
            if (TakeDecoded() is { } decoded)
            {
                using (decoded) _pixels = decoded.Pixels.ToArray();
            }
            return _pixels;
        }
    }

    /// <summary>The picture as <see cref="PackedPixels"/>, for who needs it only once.</summary>
    internal byte[]? Packed { get; set; }

    /// <summary>The picture as it was read, until the drawing device has it.</summary>
    internal DecodedPicture? Decoded { private get; set; }

    /// <summary>Reads the picture once more, so that it need not be kept beside the drawing device's copy.</summary>
    internal Func<DecodedPicture?>? ReadAgain { private get; set; }

    /// <summary>For a picture that is made part by part, of which the drawing device has the only copy.</summary>
    internal PixelChanges? Changes { get; init; }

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

    /// <summary>Copies a part of the picture; false when only the drawing device has it.</summary>
    internal bool TryCopy(Rectangle part, Span<uint> target)
    {
        if (Packed is { } packed && part == new Rectangle(0, 0, Width, Height))
        {
            PackedPixels.Unpack(packed, target[..(Width * Height)]);
            return true;
        }
        if (Pixels is not { } pixels) return false;
        var source = MemoryMarshal.Cast<byte, uint>(pixels);
        for (var y = 0; y < part.Height; y++) source.Slice((part.Y + y) * Width + part.X, part.Width).CopyTo(target[(y * part.Width)..]);
        return true;
    }

    /// <summary>The picture as it was read, or is now read once more, for who disposes of it; null when <see cref="Pixels"/> has it.</summary>
    internal DecodedPicture? TakeDecoded()
    {
        if (_pixels != null) return null;
        var decoded = Decoded ?? ReadAgain?.Invoke();
        Decoded = null;
        return decoded;
    }

    /// <summary>Replaces the picture, or has changed pixels drawn from now on.</summary>
    public void SetPixels(byte[] pixels)
    {
        if (pixels.Length != Width * Height * 4) throw new ArgumentException($"{Name}: {pixels.Length} bytes for {Width} × {Height} pixels.");
        Decoded?.Dispose();
        (_pixels, Packed, Decoded, ReadAgain) = (pixels, null, null, null);
        Version++;
    }

    /// <summary>Has the drawing device take over the <see cref="Changes"/>.</summary>
    internal void Update() => Version++;

    /// <summary>Gives back the memory of a picture that is not seen for a while. The next frame that draws it reads it once more.</summary>
    public void Rest()
    {
        if (Packed is null && ReadAgain is null) return;
        ForgetPixels();
        Host.Running?.Settings.Graphics.Forget(this);
    }

    /// <summary>The drawing device has a copy.</summary>
    internal void ForgetPixels()
    {
        if (Packed != null || ReadAgain != null) _pixels = null;
    }

    /// <summary>Draws the picture over a whole target, or over the window, through a material that reads it as "_MainTex".</summary>
    public void DrawTo(RenderTexture? destination, Material? material = null) =>
        Host.Current.Settings.Graphics.Fill(this, destination.Live() ?? Host.Current.Drawing.WindowTarget, material.Live() ?? s_copy);

    internal override void Remove()
    {
        Decoded?.Dispose();
        Decoded = null;
        Changes?.Clear();
        Host.Running?.Settings.Graphics.Forget(this);
    }
}
