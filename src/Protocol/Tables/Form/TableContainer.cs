using System.Security.Cryptography;
using ICSharpCode.SharpZipLib.BZip2;

namespace TBL;

/// <summary>
/// The outer form of a table file: the length and bytes of a hash, the length of the sheets, the length of the payload,
/// and the payload, which is the sheets in bzip2.
/// </summary>
internal static class TableContainer
{
    private const int MaximumLength = 256 << 20;
    private const int BlockSize = 1;

    public static byte[] Pack(ReadOnlySpan<byte> sheets)
    {
        using var packed = new MemoryStream();
        using (var bzip2 = new BZip2OutputStream(packed, BlockSize) { IsStreamOwner = false }) bzip2.Write(sheets);
        var payload = packed.GetBuffer().AsSpan(0, (int)packed.Length);

        var writer = new BinaryWriter(payload.Length + 32);
        writer.Write((byte)MD5.HashSizeInBytes);
        writer.Write(MD5.HashData(payload));
        writer.Write(sheets.Length);
        writer.Write(payload.Length);
        writer.Write(payload);
        return writer.Written.ToArray();
    }

    public static byte[] Unpack(Stream stream, string fileName)
    {
        var file = new byte[stream.Length];
        stream.Position = 0;
        stream.ReadExactly(file);

        var reader = new BinaryReader(file);
        var hash = reader.ReadBytes(reader.ReadByte());
        var length = reader.ReadInt32();
        reader.ReadInt32(); // The payload's length: it always runs to the end of the file.
        var payloadStart = reader.Position;
        if (!hash.SequenceEqual(MD5.HashData(file.AsSpan(payloadStart)))) throw new TableException($"{fileName} verify failure...");
        if (length is < 0 or > MaximumLength) throw new TableException($"{fileName} announces {length} bytes.");

        var sheets = new byte[length];
        using var bzip2 = new BZip2InputStream(new MemoryStream(file, payloadStart, file.Length - payloadStart));
        bzip2.ReadExactly(sheets);
        return sheets;
    }

    public static byte[] ReadHash(Stream stream)
    {
        stream.Position = 0;
        var hash = new byte[Math.Max(stream.ReadByte(), 0)];
        stream.ReadExactly(hash);
        return hash;
    }
}
