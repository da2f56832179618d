namespace Engine;

/// <summary>A recorded sound: 16-bit samples, the channels of a moment beside each other. Long ones stay packed, and are unpacked as they play.</summary>
public sealed class AudioClip : EngineObject
{
    private const uint Mark = 0x334E534C;

    /// <summary>Begins a sound that is packed in one piece, as an older service may still hand it out.</summary>
    private const uint OlderMark = 0x324E534C;

    /// <summary>Ten minutes of the best kind.</summary>
    private const int MostSamples = 96000 * 2 * 600;

    /// <summary>Blocks of the longest sound that lies unpacked: some seconds. Such sounds play again and again, many at once.</summary>
    private const int MostUnpacked = 12;

    private readonly int _count;
    private readonly short[]? _samples;

    /// <summary>Of a long sound. Where one is empty, nothing is heard.</summary>
    private readonly byte[][] _blocks = [];

    public AudioClip(int sampleRate, int channels, short[] samples)
        : this(sampleRate, channels, samples.Length) => _samples = samples;

    private AudioClip(int sampleRate, int channels, int count, byte[][] blocks)
        : this(sampleRate, channels, count) => _blocks = blocks;

    private AudioClip(int sampleRate, int channels, int count) => (SampleRate, Channels, _count) = (sampleRate, channels, count);

    public int SampleRate { get; }

    public int Channels { get; }

    /// <summary>In seconds.</summary>
    public float Length => (float)FrameCount / SampleRate;

    internal int FrameCount => _count / Channels;

    private int BlockLength => PackedSamples.Block * Channels;

    public static AudioClip FromBytes(ReadOnlySpan<byte> data)
    {
        const int Header = 13;
        var mark = data.Length < Header ? 0 : BitConverter.ToUInt32(data);
        if (mark is not (Mark or OlderMark)) throw new InvalidDataException("This is no sound.");
        var (sampleRate, channels, count) = (BitConverter.ToInt32(data[4..]), data[8], BitConverter.ToInt32(data[9..]));
        if (sampleRate is < 8000 or > 96000 || channels is not (1 or 2) || count is < 0 or > MostSamples || count % channels != 0)
            throw new InvalidDataException("The sound is damaged.");
        data = data[Header..];
        if (mark == Mark && count > MostUnpacked * PackedSamples.Block * channels) return new AudioClip(sampleRate, channels, count, ReadBlocks(data, count, channels));
        var samples = new short[count];
        var isWhole = mark == OlderMark ? PackedSamples.TryUnpack(data, samples, channels) : TryUnpack(ReadBlocks(data, count, channels), samples, channels);
        return isWhole ? new AudioClip(sampleRate, channels, samples) : throw new InvalidDataException("The sound is damaged.");
    }

    public byte[] ToBytes()
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write(Mark);
        writer.Write(SampleRate);
        writer.Write((byte)Channels);
        writer.Write(_count);
        var samples = Unpack();
        for (var at = 0; at < samples.Length; at += BlockLength)
        {
            var block = PackedSamples.Pack(samples.AsSpan(at, Math.Min(BlockLength, samples.Length - at)), Channels);
            writer.Write(block.Length);
            writer.Write(block);
        }
        return stream.ToArray();
    }

    /// <summary>All samples.</summary>
    public short[] Unpack()
    {
        if (_samples != null) return _samples;
        var samples = new short[_count];
        Read(0, samples, loops: false, new OpenBlock());
        return samples;
    }

    /// <summary>Copies the moments from a frame on. What follows the end is the beginning, or else the last frame again.</summary>
    /// <param name="open">Kept by who reads on and on.</param>
    internal void Read(int frame, Span<short> target, bool loops, OpenBlock open)
    {
        while (!target.IsEmpty)
        {
            frame = loops ? frame % FrameCount : Math.Min(frame, FrameCount - 1);
            var found = _samples != null ? _samples.AsSpan(frame * Channels) : open.Of(this, frame / PackedSamples.Block)[(frame % PackedSamples.Block * Channels)..];
            var length = Math.Min(found.Length, target.Length);
            found[..length].CopyTo(target);
            target = target[length..];
            frame += length / Channels;
        }
    }

    /// <summary>Writes the samples of a block, and tells how many they are. A damaged one is silent.</summary>
    internal int Unpack(int block, Span<short> samples)
    {
        samples = samples[..Math.Min(BlockLength, _count - block * BlockLength)];
        if (!PackedSamples.TryUnpack(_blocks[block], samples, Channels)) samples.Clear();
        return samples.Length;
    }

    /// <summary>The same sound, silent but for some seconds from a frame on, so that the rest can go.</summary>
    internal AudioClip Only(double frame, float seconds)
    {
        if (_samples != null) return this;
        var (first, last) = ((int)frame / PackedSamples.Block, (int)(frame + seconds * SampleRate) / PackedSamples.Block);
        var blocks = new byte[_blocks.Length][];
        Array.Fill(blocks, []);
        for (var i = first; i <= last; i++) blocks[i % blocks.Length] = _blocks[i % blocks.Length];
        return new AudioClip(SampleRate, Channels, _count, blocks) { Name = Name };
    }

    private static bool TryUnpack(byte[][] blocks, Span<short> samples, int channels)
    {
        foreach (var block in blocks)
        {
            var length = Math.Min(samples.Length, PackedSamples.Block * channels);
            if (!PackedSamples.TryUnpack(block, samples[..length], channels)) return false;
            samples = samples[length..];
        }
        return true;
    }

    private static byte[][] ReadBlocks(ReadOnlySpan<byte> data, int count, int channels)
    {
        var perBlock = PackedSamples.Block * channels;
        var blocks = new byte[(count + perBlock - 1) / perBlock][];
        for (var i = 0; i < blocks.Length; i++)
        {
            var length = data.Length < sizeof(int) ? -1 : BitConverter.ToInt32(data);
            if (length <= 0 || length > data.Length - sizeof(int)) throw new InvalidDataException("The sound is damaged.");
            blocks[i] = data.Slice(sizeof(int), length).ToArray();
            data = data[(sizeof(int) + length)..];
        }
        return blocks;
    }
}
