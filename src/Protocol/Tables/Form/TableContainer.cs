/*
 * Packs sheets into the bytes of a table file and unpacks them again. The hash is taken over the
 * compressed payload, so Pack compresses before it writes the header, and Unpack verifies before
 * it decompresses. The file does not record its compression, so both sides must be given the same
 * one.
 */
using System.IO.Compression;
using System.Security.Cryptography;
using ICSharpCode.SharpZipLib.BZip2;

namespace TBL;

/// <summary>
/// The outer form of a table file: the length and bytes of a hash, the length of the sheets, the length of the payload,
/// and the payload, which is the sheets compressed.
/// </summary>
internal static class TableContainer
{
    /// <summary>
    /// 256 MiB, the most that Unpack allocates for the sheets.
    /// </summary>
    private const int MaximumLength = 256 << 20;
    private const int BlockSize = 1;

    public static byte[] Pack(ReadOnlySpan<byte> sheets, TableCompression compression)
    {
        using var packed = new MemoryStream();
        // Disposed before the bytes are taken, because the compressor writes its last block and
        // trailer on closing.
        using (var compressor = Compressor(packed, compression)) compressor.Write(sheets);
        var payload = packed.ToArray();

        // The header takes 1 + 16 + 4 + 4 = 25 bytes, so 32 leaves room.
        var writer = new BinaryWriter(payload.Length + 32);
        writer.Write((byte)MD5.HashSizeInBytes);
        writer.Write(MD5.HashData(payload));
        writer.Write(sheets.Length);
        writer.Write(payload.Length);
        writer.Write(payload);
        return writer.Written.ToArray();
    }

    public static byte[] Unpack(Stream stream, string fileName, TableCompression compression)
    {
        var file = new byte[stream.Length];
        stream.Position = 0;
        stream.ReadExactly(file);

        var reader = new BinaryReader(file);
        var hash = reader.ReadBytes(reader.ReadByte());
        var length = reader.ReadInt32();
        reader.ReadInt32(); // The payload's length: it always runs to the end of the file.
        var payload = file.AsMemory(reader.Position);
        if (!hash.SequenceEqual(MD5.HashData(payload.Span))) throw new TableException($"{fileName} verify failure...");
        // The hash does not cover this header field, so its range is checked before it sizes an
        // array.
        if (length is < 0 or > MaximumLength) throw new TableException($"{fileName} announces {length} bytes.");

        var sheets = new byte[length];
        using var decompressor = Decompressor(new MemoryStream(file, reader.Position, payload.Length), compression);
        // Throws when the payload yields fewer bytes than announced.
        decompressor.ReadExactly(sheets);
        return sheets;
    }

    public static byte[] ReadHash(Stream stream)
    {
        stream.Position = 0;
        // An empty stream gives -1, which becomes an empty hash.
        var hash = new byte[Math.Max(stream.ReadByte(), 0)];
        stream.ReadExactly(hash);
        return hash;
    }

    private static Stream Compressor(Stream packed, TableCompression compression) => compression switch
    {
        TableCompression.GZip => new GZipStream(packed, CompressionMode.Compress, leaveOpen: true),
        _ => new BZip2OutputStream(packed, BlockSize) { IsStreamOwner = false },
    };

    private static Stream Decompressor(Stream payload, TableCompression compression) => compression switch
    {
        TableCompression.GZip => new GZipStream(payload, CompressionMode.Decompress),
        _ => new BZip2InputStream(payload),
    };
}
