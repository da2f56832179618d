using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;

namespace Engine;

/// <summary>
/// The form of a bundle on disk and on the way: a mark, the digest of all that follows, then names, sizes and contents. The
/// digest's beginning is the bundle's version hash, so a file that was cut or changed is found out before it is read.
/// </summary>
public static class BundleFile
{
    private const int DigestAt = 4, BodyAt = DigestAt + SHA256.HashSizeInBytes;
    private static ReadOnlySpan<byte> Mark => "LRB1"u8;

    /// <summary>The version hash of a bundle's bytes.</summary>
    public static UInt128 HashOf(ReadOnlySpan<byte> bundle) => BinaryPrimitives.ReadUInt128BigEndian(bundle[DigestAt..]);

    /// <param name="files">With their endings and paths as the content store names them.</param>
    public static byte[] Pack(IEnumerable<(string Name, byte[] Content)> files)
    {
        var all = files.ToArray();
        using var bundle = new MemoryStream();
        bundle.Write(HeadOf(all));
        foreach (var (_, content) in all) bundle.Write(content);
        return bundle.ToArray();
    }

    /// <summary>What stands before the contents. A bundle can be sent as its head and then each file as it lies on the disk.</summary>
    public static byte[] HeadOf(IReadOnlyCollection<(string Name, byte[] Content)> files)
    {
        using var stream = new MemoryStream();
        stream.SetLength(BodyAt);
        stream.Position = BodyAt;
        using var writer = new BinaryWriter(stream, Encoding.UTF8);
        writer.Write(files.Count);
        foreach (var (name, content) in files)
        {
            writer.Write(name);
            writer.Write(content.Length);
        }

        var head = stream.ToArray();
        Mark.CopyTo(head);
        using var digest = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        digest.AppendData(head.AsSpan(BodyAt));
        foreach (var (_, content) in files) digest.AppendData(content);
        digest.GetHashAndReset(head.AsSpan(DigestAt));
        return head;
    }

    /// <summary>The files of a bundle; null when its bytes are not as they were written.</summary>
    internal static List<(string Name, ArraySegment<byte> Content)>? Read(byte[] bytes)
    {
        if (bytes.Length < BodyAt || !bytes.AsSpan().StartsWith(Mark)) return null;
        if (!SHA256.HashData(bytes.AsSpan(BodyAt)).AsSpan().SequenceEqual(bytes.AsSpan(DigestAt, SHA256.HashSizeInBytes))) return null;
        try
        {
            return ReadFiles(bytes);
        }
        catch (Exception error) when (error is IOException or ArgumentException or FormatException)
        {
            // Whole, but written by something else.
            return null;
        }
    }

    private static List<(string, ArraySegment<byte>)> ReadFiles(byte[] bytes)
    {
        using var stream = new MemoryStream(bytes) { Position = BodyAt };
        using var reader = new BinaryReader(stream, Encoding.UTF8);
        var sizes = new List<(string Name, int Size)>();
        for (var left = reader.ReadInt32(); left > 0; left--) sizes.Add((reader.ReadString(), reader.ReadInt32()));
        var at = (int)stream.Position;
        var files = new List<(string, ArraySegment<byte>)>(sizes.Count);
        foreach (var (name, size) in sizes)
        {
            files.Add((name, new ArraySegment<byte>(bytes, at, size)));
            at += size;
        }
        return files;
    }
}
