using System.IO.Compression;

namespace Engine;

/// <summary>Stores samples without loss in half the room: only how far each lies off the line through the two before it.</summary>
internal static class PackedSamples
{
    private const int Quality = 5;
    private const int Window = 22;

    public static byte[] Pack(ReadOnlySpan<short> samples, int channels)
    {
        // The upper halves are nearly all zero, so they stand together.
        var halves = new byte[samples.Length * 2];
        for (var i = 0; i < samples.Length; i++)
        {
            var off = (short)(samples[i] - Expected(samples, i, channels));
            var folded = (off << 1) ^ (off >> 15);
            (halves[i], halves[samples.Length + i]) = ((byte)(folded >> 8), (byte)folded);
        }
        var packed = new byte[BrotliEncoder.GetMaxCompressedLength(halves.Length)];
        if (!BrotliEncoder.TryCompress(halves, packed, out var length, Quality, Window)) throw new InvalidOperationException("The samples cannot be packed.");
        return packed[..length];
    }

    public static short[] Unpack(ReadOnlySpan<byte> packed, int count, int channels)
    {
        var halves = new byte[count * 2];
        if (!BrotliDecoder.TryDecompress(packed, halves, out var length) || length != halves.Length)
            throw new InvalidDataException("The sound is damaged.");
        var samples = new short[count];
        for (var i = 0; i < count; i++)
        {
            var folded = (halves[i] << 8) | halves[count + i];
            samples[i] = (short)(Expected(samples, i, channels) + ((folded >> 1) ^ -(folded & 1)));
        }
        return samples;
    }

    private static int Expected(ReadOnlySpan<short> samples, int at, int channels) =>
        at < channels * 2 ? 0 : 2 * samples[at - channels] - samples[at - channels * 2];
}
