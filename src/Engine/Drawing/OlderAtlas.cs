using System.Drawing;

namespace Engine;

/// <summary>An atlas as it was stored before each sprite had a picture of its own: places in one that all share, not packed.</summary>
internal sealed class OlderAtlas(int width, int height)
{
    private readonly List<Rectangle> _places = [];
    private Point _place;

    public void ReadPlace(BinaryReader reader) => _place = new Point(reader.ReadInt32(), reader.ReadInt32());

    public void Add(AtlasEntry entry) => _places.Add(new Rectangle(_place, new Size(entry.Width, entry.Height)));

    /// <summary>Cuts the picture into those of the sprites, packed.</summary>
    public byte[][] ReadPictures(BinaryReader reader)
    {
        var all = new byte[width * height * 4];
        reader.BaseStream.ReadExactly(all);
        var shared = new Texture(width, height, all);
        return [.. _places.Select(place =>
        {
            var pixels = new uint[place.Width * place.Height];
            shared.TryCopy(place, pixels);
            return PackedPixels.Pack(pixels);
        })];
    }
}
