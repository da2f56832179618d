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

    public static byte[] Write(params (AtlasEntry Entry, byte[] Pixels)[] sprites)
    {
        using var file = new MemoryStream();
        using (var packed = new BrotliStream(file, CompressionLevel.Optimal, leaveOpen: true))
        using (var writer = new BinaryWriter(packed))
        {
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
        var sprites = new List<Sprite>();
        foreach (var (name, width, height, border, density) in ReadHead(reader))
        {
            var picture = new byte[reader.ReadInt32()];
            reader.BaseStream.ReadExactly(picture);
            sprites.Add(new Sprite(new Texture(width, height) { Name = name, Packed = picture }, border: border) { Density = density });
        }
        return new SpriteAtlas(sprites);
    }

    /// <summary>What an atlas holds, without its pixels.</summary>
    public static AtlasEntry[] ReadEntries(string path)
    {
        using var reader = Open(File.OpenRead(path));
        return ReadHead(reader);
    }

    private static BinaryReader Open(Stream file) => new(new BrotliStream(file, CompressionMode.Decompress));

    private static AtlasEntry[] ReadHead(BinaryReader reader)
    {
        var entries = new AtlasEntry[reader.ReadInt32()];
        for (var i = 0; i < entries.Length; i++)
            entries[i] = new AtlasEntry(
                reader.ReadString(),
                reader.ReadInt32(),
                reader.ReadInt32(),
                new Vector4(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle()),
                reader.ReadSingle());
        return entries;
    }
}
