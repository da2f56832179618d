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
        Span<byte> bytes = stackalloc byte[4];
        while (!text.IsEmpty)
        {
            if (char.IsAscii(text[0]))
            {
                hash = (hash ^ text[0]) * Prime;
                text = text[1..];
                continue;
            }
            Rune.DecodeFromUtf16(text, out var rune, out var length);
            foreach (var part in bytes[..rune.EncodeToUtf8(bytes)]) hash = (hash ^ part) * Prime;
            text = text[length..];
        }
        return hash is 0 or uint.MaxValue ? unchecked((int)Start) : unchecked((int)hash);
    }
}
