/*
 * Holds a film's size, pace and sound, and leaves its compressed pictures to PackedPictures.
 * ToBytes writes a 16-byte header, then the pictures and the sound, each after its own length; the
 * private Read walks the same layout, so the two must change together. FromBytes keeps the given
 * array and FromFile the handle, and pictures are later taken from there. Decode unpacks them one
 * at a time.
 */
using Microsoft.Win32.SafeHandles;

namespace Engine;

/// <summary>A film: pictures at an even pace, each kept compressed until it is shown, and a sound.</summary>
public sealed class VideoClip : EngineObject
{
    private const uint Mark = 0x4449564C;
    private const int Largest = 4096;

    private readonly PackedPictures _frames;

    public VideoClip(int width, int height, float frameRate, byte[][] frames, AudioClip? sound)
        : this(width, height, frameRate, new PackedPictures(frames), sound) { }

    private VideoClip(int width, int height, float frameRate, PackedPictures frames, AudioClip? sound) =>
        (Width, Height, FrameRate, _frames, Sound) = (width, height, frameRate, frames, sound);

    public int Width { get; }

    public int Height { get; }

    public float FrameRate { get; }

    public int FrameCount => _frames.Count;

    /// <summary>In seconds.</summary>
    public double Length => FrameCount / (double)FrameRate;

    public AudioClip? Sound { get; }

    /// <summary>Unpacks a picture, for who disposes of it. Any thread may do so.</summary>
    internal DecodedPicture Decode(int frame)
    {
        var picture = _frames.Unpack(frame);
        // Reading a film does not open its pictures, so a wrong size shows only here. VideoScreen
        // copies rows by the clip's width and height and relies on this check.
        if (picture.Width == Width && picture.Height == Height) return picture;
        picture.Dispose();
        throw new InvalidDataException($"{Name}: picture {frame} has another size.");
    }

    public byte[] ToBytes()
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write(Mark);
        writer.Write((ushort)Width);
        writer.Write((ushort)Height);
        writer.Write(FrameRate);
        writer.Write(FrameCount);
        for (var i = 0; i < FrameCount; i++) Write(_frames.Read(i));
        // A length of 0 stands for no sound; Read turns it back into null.
        Write(Sound ? Sound.ToBytes() : []);
        return stream.ToArray();

        void Write(byte[] part)
        {
            writer.Write(part.Length);
            writer.Write(part);
        }
    }

    public static VideoClip FromBytes(byte[] data) => Read(new MemoryStream(data), data, null);

    /// <summary>Reads all but the pictures, which stay in the file.</summary>
    /// <param name="stream">Shows the same file, for as long as this takes.</param>
    internal static VideoClip FromFile(Stream stream, SafeFileHandle file) => Read(stream, [], file);

    private static VideoClip Read(Stream stream, byte[] data, SafeFileHandle? file)
    {
        using var reader = new BinaryReader(stream);
        // 20 bytes are the 16 of the header and the 4 of the sound's length.
        if (stream.Length < 20 || reader.ReadUInt32() != Mark) throw new InvalidDataException("This is no video.");
        var (width, height, frameRate, count) = (reader.ReadUInt16(), reader.ReadUInt16(), reader.ReadSingle(), reader.ReadInt32());
        // The negated pattern also turns away NaN. A picture takes at least its 4-byte length,
        // which bounds the count before the array is made.
        if (width is 0 or > Largest || height is 0 or > Largest || frameRate is not (>= 1 and <= 120) || count < 1 || count > stream.Length / sizeof(int))
            throw Damaged();
        var frames = new (int Start, int Length)[count];
        for (var i = 0; i < count; i++)
        {
            frames[i] = ReadPlace();
            // Skips the picture's bytes; only its place is kept.
            stream.Position += frames[i].Length;
        }
        var sound = reader.ReadBytes(ReadPlace().Length);
        return new VideoClip(width, height, frameRate, new PackedPictures(data, file, frames), sound.Length == 0 ? null : AudioClip.FromBytes(sound));

        (int Start, int Length) ReadPlace()
        {
            // What is left after the length itself. In a 45-byte film with pictures of 10 and 7
            // bytes and no sound, the first call stands at 16, finds 25 left and answers (20, 10);
            // the second answers (34, 7).
            var left = stream.Length - stream.Position - sizeof(int);
            var length = left < 0 ? -1 : reader.ReadInt32();
            return length >= 0 && length <= left ? ((int)stream.Position, length) : throw Damaged();
        }

        static InvalidDataException Damaged() => new("The video is damaged.");
    }
}
