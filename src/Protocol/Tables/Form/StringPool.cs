using System.Buffers.Binary;
using System.Text;

namespace TBL;

/// <summary>
/// Gives one string to the many cells of a sheet that say the same: names of icons, assets and parts. It remembers short
/// plain texts only; what players read hardly repeats.
/// </summary>
internal sealed class StringPool
{
    private const int SlotBits = 10, MaximumLength = 64;
    private const ulong Spread = 0x9E3779B97F4A7C15;

    private readonly string?[] _strings = new string?[1 << SlotBits];

    public string Get(ReadOnlySpan<byte> utf8)
    {
        if (utf8.IsEmpty) return "";
        if (utf8.Length > MaximumLength) return Encoding.UTF8.GetString(utf8);

        ref var known = ref _strings[SlotOf(utf8)];
        if (known == null || !Ascii.Equals(utf8, known)) known = Encoding.UTF8.GetString(utf8);
        return known;
    }

    /// <summary>Takes eight bytes at a time; the last eight may overlap those before.</summary>
    private static int SlotOf(ReadOnlySpan<byte> bytes)
    {
        var hash = (ulong)bytes.Length;
        if (bytes.Length < sizeof(ulong))
        {
            foreach (var value in bytes) hash = hash << 8 | value;
            return Mix(hash);
        }
        for (var rest = bytes; rest.Length > sizeof(ulong); rest = rest[sizeof(ulong)..])
            hash = (hash ^ BinaryPrimitives.ReadUInt64LittleEndian(rest)) * Spread;
        return Mix(hash ^ BinaryPrimitives.ReadUInt64LittleEndian(bytes[^sizeof(ulong)..]));
    }

    /// <summary>Every bit counts in the highest bits of the product.</summary>
    private static int Mix(ulong hash) => (int)(hash * Spread >> (64 - SlotBits));
}
