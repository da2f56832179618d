using System.Drawing;
using System.IO.Compression;
using System.Numerics;
using Engine.Backend.Null;

namespace Engine;

/// <summary>The stored form of a <see cref="SpriteAtlas"/>: its entries, then the pixels, compressed.</summary>
public static class AtlasFile
{
    public const string Extension = ".atlas";

    public static byte[] Write(int width, int height, byte[] pixels, AtlasEntry[] entries)
    {
        using var file = new MemoryStream();
        using (var packed = new BrotliStream(file, CompressionLevel.Optimal, leaveOpen: true))
        using (var writer = new BinaryWriter(packed))
        {
            writer.Write(width);
            writer.Write(height);
            writer.Write(entries.Length);
            foreach (var (name, place, border, density) in entries)
            {
                writer.Write(name);
                foreach (var side in (int[])[place.X, place.Y, place.Width, place.Height]) writer.Write(side);
                for (var side = 0; side < 4; side++) writer.Write(border[side]);
                writer.Write(density);
            }
            writer.Write(pixels);
        }
        return file.ToArray();
    }

    public static SpriteAtlas Read(byte[] file)
    {
        using var reader = Open(new MemoryStream(file));
        var (width, height, entries) = ReadHead(reader);
        // Before the frame that draws them. Where nothing is drawn they are hardly ever needed, and most of the work.
        var texture = Host.Running is { Settings.Graphics: not NullGraphics { UnpacksPictures: false } }
            ? new Texture(width, height, ReadPixels(reader, width, height))
            : new Texture(width, height) { Unpack = () => ReadPixels(file) };
        return new SpriteAtlas(entries.Select(entry => new Sprite(texture, entry.Place, entry.Border) { Name = entry.Name, Density = entry.Density }));
    }

    /// <summary>What an atlas holds, without unpacking its pixels.</summary>
    public static AtlasEntry[] ReadEntries(string path)
    {
        using var reader = Open(File.OpenRead(path));
        return ReadHead(reader).Entries;
    }

    private static byte[] ReadPixels(byte[] file)
    {
        using var reader = Open(new MemoryStream(file));
        var (width, height, _) = ReadHead(reader);
        return ReadPixels(reader, width, height);
    }

    private static byte[] ReadPixels(BinaryReader reader, int width, int height)
    {
        var pixels = GC.AllocateUninitializedArray<byte>(width * height * 4);
        reader.BaseStream.ReadExactly(pixels);
        return pixels;
    }

    private static BinaryReader Open(Stream file) => new(new BrotliStream(file, CompressionMode.Decompress));

    private static (int Width, int Height, AtlasEntry[] Entries) ReadHead(BinaryReader reader)
    {
        var (width, height) = (reader.ReadInt32(), reader.ReadInt32());
        var entries = new AtlasEntry[reader.ReadInt32()];
        for (var i = 0; i < entries.Length; i++)
            entries[i] = new AtlasEntry(
                reader.ReadString(),
                new Rectangle(reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32()),
                new Vector4(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle()),
                reader.ReadSingle());
        return (width, height, entries);
    }
}
