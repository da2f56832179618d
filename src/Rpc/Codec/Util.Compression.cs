using ICSharpCode.SharpZipLib.BZip2;

namespace ZozivuVIR.StreamExtensions;

public static partial class Util
{
    /// <summary>The most that a compressed message may hold; a few bytes can announce any size.</summary>
    private const int MaxDecompressedLength = 16 * 1024 * 1024;

    /// <summary>Unpacks one bzip2 stream that holds exactly <paramref name="length"/> bytes.</summary>
    /// <exception cref="InvalidDataException">The length is out of bounds.</exception>
    /// <exception cref="EndOfStreamException">The stream ends early.</exception>
    public static byte[] Decompress(ReadOnlySpan<byte> compressed, int length)
    {
        if (length is < 0 or > MaxDecompressedLength) throw new InvalidDataException($"A compressed message of {length} bytes is refused.");
        using var unpacked = new BZip2InputStream(new MemoryStream(compressed.ToArray()));
        var content = new byte[length];
        unpacked.ReadExactly(content);
        return content;
    }
}
