using System.IO.Compression;
using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// The stored form of a <see cref="SpriteAtlas"/>: its entries, then the pixels of each, packed. They stay so in memory, and each sprite has
/// a texture of its own: an atlas costs what is drawn of it.
/// </summary>
public static class AtlasFile
{
    public const string Extension = ".atlas";

    /// <summary>Begins the file. Older ones, which an older service may still hand out, begin with the width of one picture of all sprites.</summary>
    private const int Mark = -1;

    public static byte[] Write(params (AtlasEntry Entry, byte[] Pixels)[] sprites)
    {
        using var file = new MemoryStream();
        using (var packed = new BrotliStream(file, CompressionLevel.Optimal, leaveOpen: true))
        using (var writer = new BinaryWriter(packed))
        {
            writer.Write(Mark);
            writer.Write(sprites.Length);
            foreach (var ((name, width, height, border, density), _) in sprites)
            {
                writer.Write(name);
                writer.Write(width);
                writer.Write(height);
                for (var side = 0; side < 4; side++) writer.Write(border[side]);
                writer.Write(density);
            }
            foreach (var (_, pixels) in sprites)
            {
                var picture = PackedPixels.Pack(MemoryMarshal.Cast<byte, uint>(pixels));
                writer.Write(picture.Length);
                writer.Write(picture);
            }
        }
        return file.ToArray();
    }

    public static SpriteAtlas Read(byte[] file)
    {
        using var reader = Open(new MemoryStream(file));
        var (entries, older) = ReadHead(reader);
        var pictures = older?.ReadPictures(reader) ?? ReadPictures(reader, entries.Length);
        return new SpriteAtlas(entries.Zip(pictures, static (entry, picture) =>
            new Sprite(new Texture(entry.Width, entry.Height) { Name = entry.Name, Packed = picture }, border: entry.Border) { Density = entry.Density }));
    }

    /// <summary>What an atlas holds, without its pixels.</summary>
    public static AtlasEntry[] ReadEntries(string path)
    {
        using var reader = Open(File.OpenRead(path));
        return ReadHead(reader).Entries;
    }

    private static BinaryReader Open(Stream file) => new(new BrotliStream(file, CompressionMode.Decompress));

    private static (AtlasEntry[] Entries, OlderAtlas? Older) ReadHead(BinaryReader reader)
    {
        var mark = reader.ReadInt32();
        var older = mark == Mark ? null : new OlderAtlas(mark, reader.ReadInt32());
        var entries = new AtlasEntry[reader.ReadInt32()];
        for (var i = 0; i < entries.Length; i++)
        {
            var name = reader.ReadString();
            older?.ReadPlace(reader);
            entries[i] = new AtlasEntry(
                name,
                reader.ReadInt32(),
                reader.ReadInt32(),
                new Vector4(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle()),
                reader.ReadSingle());
            older?.Add(entries[i]);
        }
        return (entries, older);
    }

    private static byte[][] ReadPictures(BinaryReader reader, int count)
    {
        var pictures = new byte[count][];
        for (var i = 0; i < count; i++) reader.BaseStream.ReadExactly(pictures[i] = new byte[reader.ReadInt32()]);
        return pictures;
    }
}
