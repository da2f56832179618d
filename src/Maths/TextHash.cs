using System.Text;

namespace Maths;

/// <summary>
/// The one hash of names: animation states and parameters, clips, pools, sounds. It travels on the wire, so every program and
/// every run answers the same.
/// </summary>
public static class TextHash
{
    private const uint Start = 2166136261;
    private const uint Prime = 16777619;

    /// <summary>Never 0 or −1, which stand for "none" in many records.</summary>
    public static int Of(ReadOnlySpan<char> text)
    {
        var hash = Start;
        for (var i = 0; i < text.Length; i++)
        {
            if (char.IsAscii(text[i])) hash = (hash ^ text[i]) * Prime;
            else return Finish(AddEncoded(hash, text[i..]));
        }
        return Finish(hash);
    }

    private static uint AddEncoded(uint hash, ReadOnlySpan<char> text)
    {
        Span<byte> bytes = stackalloc byte[4];
        foreach (var rune in text.EnumerateRunes())
            foreach (var part in bytes[..rune.EncodeToUtf8(bytes)]) hash = (hash ^ part) * Prime;
        return hash;
    }

    private static int Finish(uint hash) => unchecked((int)(hash is 0 or uint.MaxValue ? Start : hash));
}
