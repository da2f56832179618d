using StbImageSharp;

namespace Engine;

/// <summary>
/// The pixels of a picture file on their way to the drawing device. They lie in memory that is free again at once, which the collector's
/// would not be.
/// </summary>
internal sealed unsafe class DecodedPicture : IDisposable
{
    private byte* _pixels;

    /// <exception cref="InvalidOperationException">This is no picture.</exception>
    public DecodedPicture(byte[] file)
    {
        int width, height, channels;
        using var stream = new MemoryStream(file);
        _pixels = StbImage.stbi__load_and_postprocess_8bit(new StbImage.stbi__context(stream), &width, &height, &channels, (int)ColorComponents.RedGreenBlueAlpha);
        if (_pixels == null) throw new InvalidOperationException(StbImage.stbi__g_failure_reason);
        (Width, Height) = (width, height);
    }

    ~DecodedPicture() => Free();

    public int Width { get; }

    public int Height { get; }

    /// <summary>Four bytes a pixel, rows from the top.</summary>
    public ReadOnlySpan<byte> Pixels => new(_pixels, Width * Height * 4);

    public void Dispose()
    {
        Free();
        GC.SuppressFinalize(this);
    }

    private void Free()
    {
        // Where the decoder takes its memory from.
        System.Runtime.InteropServices.Marshal.FreeHGlobal((nint)_pixels);
        _pixels = null;
    }
}
