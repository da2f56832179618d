using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A recorded sound: 16-bit samples, the channels of a moment beside each other.</summary>
public sealed class AudioClip(int sampleRate, int channels, short[] samples) : EngineObject
{
    private const uint Mark = 0x444E534C;

    public int SampleRate { get; } = sampleRate;

    public int Channels { get; } = channels;

    /// <summary>In seconds.</summary>
    public float Length => (float)FrameCount / SampleRate;

    internal short[] Samples { get; } = samples;

    internal int FrameCount => Samples.Length / Channels;

    public byte[] ToBytes()
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write(Mark);
        writer.Write(SampleRate);
        writer.Write((byte)Channels);
        writer.Write(MemoryMarshal.AsBytes<short>(Samples));
        return stream.ToArray();
    }

    public static AudioClip FromBytes(ReadOnlySpan<byte> data)
    {
        const int Header = 9;
        if (data.Length < Header || BitConverter.ToUInt32(data) != Mark) throw new InvalidDataException("This is no sound.");
        var sampleRate = BitConverter.ToInt32(data[4..]);
        var channels = data[8];
        var samples = MemoryMarshal.Cast<byte, short>(data[Header..]).ToArray();
        if (sampleRate is < 8000 or > 96000 || channels is not (1 or 2) || samples.Length % channels != 0 || (data.Length - Header) % 2 != 0)
            throw new InvalidDataException("The sound is damaged.");
        return new AudioClip(sampleRate, channels, samples);
    }
}
