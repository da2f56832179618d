using StbImageSharp;

namespace Engine;

/// <summary>A film: pictures at an even pace, each kept compressed until it is shown, and a sound.</summary>
public sealed class VideoClip(int width, int height, float frameRate, byte[][] frames, AudioClip? sound) : EngineObject
{
    private const uint Mark = 0x4449564C;
    private const int Largest = 4096;

    public int Width { get; } = width;

    public int Height { get; } = height;

    public float FrameRate { get; } = frameRate;

    public int FrameCount => frames.Length;

    /// <summary>In seconds.</summary>
    public double Length => FrameCount / (double)FrameRate;

    public AudioClip? Sound { get; } = sound;

    /// <summary>Unpacks a picture: four bytes a pixel, rows from the top. Any thread may do so.</summary>
    internal byte[] Decode(int frame)
    {
        var picture = ImageResult.FromMemory(frames[frame], ColorComponents.RedGreenBlueAlpha);
        if (picture.Width != Width || picture.Height != Height) throw new InvalidDataException($"{Name}: picture {frame} has another size.");
        return picture.Data;
    }

    public byte[] ToBytes()
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write(Mark);
        writer.Write((ushort)Width);
        writer.Write((ushort)Height);
        writer.Write(FrameRate);
        writer.Write(frames.Length);
        foreach (var frame in frames) Write(frame);
        Write(Sound ? Sound.ToBytes() : []);
        return stream.ToArray();

        void Write(byte[] part)
        {
            writer.Write(part.Length);
            writer.Write(part);
        }
    }

    public static VideoClip FromBytes(byte[] data)
    {
        using var reader = new BinaryReader(new MemoryStream(data));
        if (data.Length < 20 || reader.ReadUInt32() != Mark) throw new InvalidDataException("This is no video.");
        var (width, height, frameRate, count) = (reader.ReadUInt16(), reader.ReadUInt16(), reader.ReadSingle(), reader.ReadInt32());
        if (width is 0 or > Largest || height is 0 or > Largest || frameRate is not (>= 1 and <= 120) || count < 1 || count > data.Length / sizeof(int))
            throw Damaged();
        var frames = new byte[count][];
        for (var i = 0; i < count; i++) frames[i] = Read();
        var sound = Read();
        return new VideoClip(width, height, frameRate, frames, sound.Length == 0 ? null : AudioClip.FromBytes(sound));

        byte[] Read()
        {
            var left = data.Length - reader.BaseStream.Position;
            if (left < sizeof(int)) throw Damaged();
            var length = reader.ReadInt32();
            return length >= 0 && length <= left - sizeof(int) ? reader.ReadBytes(length) : throw Damaged();
        }

        static InvalidDataException Damaged() => new("The video is damaged.");
    }
}
