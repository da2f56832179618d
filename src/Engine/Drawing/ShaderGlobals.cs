/*
 * Holds one process-wide set of shader properties and one mask of keyword bits. Numbers and
 * colours are stored as vectors, a single float in X with zeros behind it. Switching a keyword
 * changes the mask alone and leaves the set's Version as it is.
 */
using System.Numerics;
using Maths;

namespace Engine;

/// <summary>Properties and keywords that every shader sees; a material's own value goes before.</summary>
public static class ShaderGlobals
{
    internal static PropertySet Properties { get; } = new();

    internal static ulong KeywordBits { get; private set; }

    public static void Set(PropertyId id, float value) => Properties.Set(id, new Vector4(value, 0, 0, 0));

    public static void Set(PropertyId id, Vector4 value) => Properties.Set(id, value);

    public static void Set(PropertyId id, Color value) => Properties.Set(id, value.ToVector4());

    public static void Set(PropertyId id, Texture? value) => Properties.Set(id, value);

    public static float GetFloat(PropertyId id) => GetVector(id).X;

    /// <summary>
    /// An id that was never set gives zeros; one set only with a texture gives the plain tiling (1,
    /// 1, 0, 0).
    /// </summary>
    public static Vector4 GetVector(PropertyId id) => Properties.TryGet(id, out var found) ? found.Value : default;

    public static void SetKeyword(string keyword, bool on)
    {
        var bit = Keywords.BitOf(keyword);
        KeywordBits = on ? KeywordBits | bit : KeywordBits & ~bit;
    }

    public static bool HasKeyword(string keyword) => (KeywordBits & Keywords.BitOf(keyword)) != 0;

    internal static void Reset()
    {
        Properties.Clear();
        KeywordBits = 0;
    }
}
