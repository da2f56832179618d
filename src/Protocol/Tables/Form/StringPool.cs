using System.Text;

namespace TBL;

/// <summary>
/// Gives one string to the many cells of a sheet that say the same: names of icons, assets and parts. It remembers short
/// plain texts only; what players read hardly repeats.
/// </summary>
internal sealed class StringPool
{
    private const int Slots = 1024, MaximumLength = 64;

    private readonly string?[] _strings = new string?[Slots];

    public string Get(ReadOnlySpan<byte> utf8)
    {
        if (utf8.IsEmpty) return "";
        if (utf8.Length > MaximumLength) return Encoding.UTF8.GetString(utf8);

        ref var known = ref _strings[Hash(utf8) % Slots];
        if (known == null || !Ascii.Equals(utf8, known)) known = Encoding.UTF8.GetString(utf8);
        return known;
    }

    private static uint Hash(ReadOnlySpan<byte> bytes)
    {
        var hash = 2166136261u;
        foreach (var value in bytes) hash = (hash ^ value) * 16777619;
        return hash ^ (hash >> 15);
    }
}
