namespace Engine;

/// <summary>A recorded sound: 16-bit samples, the channels of a moment beside each other.</summary>
public sealed class AudioClip(int sampleRate, int channels, short[] samples) : EngineObject
{
    private const uint Mark = 0x324E534C;

    /// <summary>Ten minutes of the best kind.</summary>
    private const int MostSamples = 96000 * 2 * 600;

    public int SampleRate { get; } = sampleRate;

    public int Channels { get; } = channels;

    /// <summary>In seconds.</summary>
    public float Length => (float)FrameCount / SampleRate;

    public ReadOnlySpan<short> Samples => samples;

    internal int FrameCount => samples.Length / Channels;

    public byte[] ToBytes()
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write(Mark);
        writer.Write(SampleRate);
        writer.Write((byte)Channels);
        writer.Write(samples.Length);
        writer.Write(PackedSamples.Pack(samples, Channels));
        return stream.ToArray();
    }

    public static AudioClip FromBytes(ReadOnlySpan<byte> data)
    {
        const int Header = 13;
        if (data.Length < Header || BitConverter.ToUInt32(data) != Mark) throw new InvalidDataException("This is no sound.");
        var (sampleRate, channels, count) = (BitConverter.ToInt32(data[4..]), data[8], BitConverter.ToInt32(data[9..]));
        if (sampleRate is < 8000 or > 96000 || channels is not (1 or 2) || count is < 0 or > MostSamples || count % channels != 0)
            throw new InvalidDataException("The sound is damaged.");
        return new AudioClip(sampleRate, channels, PackedSamples.Unpack(data[Header..], count, channels));
    }
}
