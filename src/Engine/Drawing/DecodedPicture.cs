using StbImageSharp;

namespace Engine;

/// <summary>
/// The pixels of a picture file on their way to the drawing device. They lie in memory that is free again at once, which the collector's
/// would not be.
/// </summary>
internal sealed unsafe class DecodedPicture : IDisposable
{
    private byte* _pixels;

    /// <param name="leastWidth">The picture is halved as long as it stays at least so wide.</param>
    /// <exception cref="InvalidOperationException">This is no picture.</exception>
    public DecodedPicture(ArraySegment<byte> file, int leastWidth)
    {
        int width, height, channels;
        using var stream = new MemoryStream(file.Array!, file.Offset, file.Count);
        _pixels = StbImage.stbi__load_and_postprocess_8bit(new StbImage.stbi__context(stream), &width, &height, &channels, (int)ColorComponents.RedGreenBlueAlpha);
        if (_pixels == null) throw new InvalidOperationException(StbImage.stbi__g_failure_reason);
        (Width, Height) = (width, height);
        while (Width / 2 >= leastWidth && Height > 1) Halve();
    }

    ~DecodedPicture() => Free();

    public int Width { get; private set; }

    public int Height { get; private set; }

    /// <summary>Four bytes a pixel, rows from the top.</summary>
    public ReadOnlySpan<byte> Pixels => new(_pixels, Width * Height * 4);

    public void Dispose()
    {
        Free();
        GC.SuppressFinalize(this);
    }

    /// <summary>Makes one pixel of each four, in the memory of those already read.</summary>
    private void Halve()
    {
        var (width, height) = (Width / 2, Height / 2);
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
                for (var channel = 0; channel < 4; channel++)
                {
                    var above = _pixels + (y * 2 * Width + x * 2) * 4 + channel;
                    var below = above + Width * 4;
                    _pixels[(y * width + x) * 4 + channel] = (byte)((above[0] + above[4] + below[0] + below[4] + 2) / 4);
                }
        (Width, Height) = (width, height);
    }

    private void Free()
    {
        // Where the decoder takes its memory from.
        System.Runtime.InteropServices.Marshal.FreeHGlobal((nint)_pixels);
        _pixels = null;
    }
}
