using System.Buffers;
using System.IO.Compression;

namespace Engine;

/// <summary>
/// Stores samples without loss in half the room: only how far each lies off the line through the two before it. They are packed in blocks,
/// so that who plays a long sound need not unpack all of it.
/// </summary>
internal static class PackedSamples
{
    /// <summary>The frames of a block: a third of a second.</summary>
    public const int Block = 16384;

    private const int Quality = 5;
    private const int Window = 18;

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

    /// <summary>False when these are not as many samples.</summary>
    public static bool TryUnpack(ReadOnlySpan<byte> packed, Span<short> samples, int channels)
    {
        var room = ArrayPool<byte>.Shared.Rent(samples.Length * 2);
        try
        {
            var halves = room.AsSpan(0, samples.Length * 2);
            if (!BrotliDecoder.TryDecompress(packed, halves, out var length) || length != halves.Length) return false;
            for (var i = 0; i < samples.Length; i++)
            {
                var folded = (halves[i] << 8) | halves[samples.Length + i];
                samples[i] = (short)(Expected(samples, i, channels) + ((folded >> 1) ^ -(folded & 1)));
            }
            return true;
        }
        finally
        {
            ArrayPool<byte>.Shared.Return(room);
        }
    }

    private static int Expected(ReadOnlySpan<short> samples, int at, int channels) =>
        at < channels * 2 ? 0 : 2 * samples[at - channels] - samples[at - channels * 2];
}
