/*
 * Keeps a parser for each type that is written as a single text. The static constructor registers
 * them by type, and ValueReader asks Find for one before it considers any other kind of reader.
 * Most parsers split the text at spaces, or first at commas through Parts, and end in
 * TryParseNumber, which reads numbers alike on every machine. A parser answers false for a text of
 * the wrong form, and the caller reports it.
 */
using System.Drawing;
using System.Globalization;
using System.Numerics;
using Engine.Text;
using Engine.UI;
using Maths;
using Color = Maths.Color;

namespace Engine;

/// <summary>How numbers, texts, vectors, colours, curves and gradients are written: "0.5", "1 2 3", "#FF8000", "0 0, 0.5 1, 1 0".</summary>
internal static class ValueTexts
{
    /// <summary>
    /// The key is the exact T of the stored TextParser, which is what makes the cast in Find work.
    /// </summary>
    private static readonly Dictionary<Type, Delegate> s_parsers = [];

    static ValueTexts()
    {
        // Takes any text as it is, the empty one included.
        Add((string text, out string value) => (value = text) is not null);
        Add<bool>(bool.TryParse);
        AddNumber<byte>();
        AddNumber<sbyte>();
        AddNumber<short>();
        AddNumber<ushort>();
        AddNumber<int>();
        AddNumber<uint>();
        AddNumber<long>();
        AddNumber<ulong>();
        AddNumber<float>();
        AddNumber<double>();
        AddVector(2, n => new Vector2(n[0], n[1]));
        AddVector(3, n => new Vector3(n[0], n[1], n[2]));
        AddVector(4, n => new Vector4(n[0], n[1], n[2], n[3]));
        AddVector(4, n => new RectangleF(n[0], n[1], n[2], n[3]));
        // The casts cut fractions off, so 2.9 becomes 2.
        AddVector(4, n => new Padding((int)n[0], (int)n[1], (int)n[2], (int)n[3]));
        AddVector(6, n => new Bounds(new Vector3(n[0], n[1], n[2]), new Vector3(n[3], n[4], n[5])));
        Add<Quaternion>(TryParseRotation);
        Add((string text, out Color value) => ColorNames.TryRead(text, out value));
        Add<Curve>(TryParseCurve);
        Add<Gradient>(TryParseGradient);
        Add<Varying>(TryParseVarying);
        Add<Burst>(TryParseBurst);
        // The group is looked up by name when the value is read, and an unknown name makes the
        // reading fail.
        Add((string text, out AudioGroup value) => (value = Host.Current.Audio.Mixer.FindGroup(text)!) is not null);
    }

    /// <summary>
    /// Null tells ValueReader to choose a reader by the shape of the type instead.
    /// </summary>
    public static TextParser<T>? Find<T>() => (TextParser<T>?)s_parsers.GetValueOrDefault(typeof(T));

    private static void Add<T>(TextParser<T> parser) => s_parsers.Add(typeof(T), parser);

    /// <summary>
    /// The float style holds for whole numbers too: an int accepts "1e3" as 1000 and "5.0" as 5,
    /// but refuses "5.5". A number beyond the range of T, such as 300 for a byte, is refused as
    /// well.
    /// </summary>
    private static void AddNumber<T>() where T : INumber<T> =>
        Add((string text, out T value) => T.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out value!));

    /// <summary>One number stands for all axes.</summary>
    private static void AddVector<T>(int size, Func<float[], T> make) => Add((string text, out T value) =>
    {
        value = default!;
        if (!TryParseNumbers(text, out var numbers)) return false;
        // For a Vector3, "2" becomes 2 2 2. An empty text has no numbers and fails the length
        // check that follows.
        if (numbers is [var all]) Array.Fill(numbers = new float[size], all);
        if (numbers.Length != size) return false;
        value = make(numbers);
        return true;
    });

    /// <summary>Three degrees about the axes, or the four numbers of a quaternion.</summary>
    private static bool TryParseRotation(string text, out Quaternion value)
    {
        value = Quaternion.Identity;
        if (!TryParseNumbers(text, out var n) || n.Length is not (3 or 4)) return false;
        // Normalizing allows for rounded or scaled numbers: "0 0 0 2" gives 0 0 0 1.
        value = n.Length == 3 ? Rotation.FromEuler(n[0], n[1], n[2]) : Quaternion.Normalize(new Quaternion(n[0], n[1], n[2], n[3]));
        return true;
    }

    /// <summary>"time value" for straight lines, or "time value slope" and "time value slopeIn slopeOut" for bends.</summary>
    public static bool TryParseCurve(string text, out Curve value)
    {
        value = Curve.Linear;
        var keys = new List<CurveKey>();
        var points = new List<(float, float)>();
        foreach (var part in Parts(text))
        {
            if (!TryParseNumbers(part, out var n) || n.Length is < 2 or > 4) return false;
            points.Add((n[0], n[1]));
            // With three numbers n[^1] is n[2], so "0.5 1 2" has slope 2 on both sides; a fourth
            // number sets the slope out by itself.
            if (n.Length > 2) keys.Add(new CurveKey(n[0], n[1], n[2], n[^1]));
        }
        // Either every key has slopes or none has: "0 0, 1 1 2" makes two points but one key and
        // is refused.
        if (keys.Count > 0 && keys.Count != points.Count) return false;
        value = keys.Count > 0 ? new Curve([.. keys]) : new Curve([.. points]);
        return true;
    }

    /// <summary>"time colour" for each key.</summary>
    private static bool TryParseGradient(string text, out Gradient value)
    {
        value = Gradient.White;
        var keys = new List<(float, Color)>();
        foreach (var part in Parts(text))
        {
            var words = part.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            // Exactly two words are allowed, as in "0.5 #FF8000", so a colour cannot contain
            // spaces.
            if (words.Length != 2 || !TryParseNumber(words[0], out var time) || !ColorNames.TryRead(words[1], out var color)) return false;
            keys.Add((time, color));
        }
        value = new Gradient([.. keys]);
        return true;
    }

    /// <summary>"5", "1 3" for a number drawn between two, or a curve, whose values a factor may scale: "0 0, 1 1 * 20".</summary>
    private static bool TryParseVarying(string text, out Varying value)
    {
        value = default;
        // The comma decides: without one the text must be one or two plain numbers, so a factor
        // works only with a curve of several keys.
        if (!text.Contains(',')) return TryParseNumbers(text, out var n) && TryMakeVarying(n, out value);
        var star = text.IndexOf('*');
        var factor = 1f;
        // In "0 0, 1 1 * 20" the star is at 9; what follows gives the factor 20, and the text
        // before it is read as the curve.
        if (star >= 0 && !TryParseNumber(text[(star + 1)..], out factor)) return false;
        if (!TryParseCurve(star < 0 ? text : text[..star], out var curve)) return false;
        value = new Varying(curve, factor);
        return true;
    }

    /// <summary>
    /// Shared by TryParseVarying and TryParseBurst. Any other count gives the default value and
    /// false.
    /// </summary>
    private static bool TryMakeVarying(ReadOnlySpan<float> numbers, out Varying value)
    {
        value = numbers.Length switch { 1 => new Varying(numbers[0]), 2 => new Varying(numbers[0], numbers[1]), _ => default };
        return numbers.Length is 1 or 2;
    }

    /// <summary>"time count", or "time least most".</summary>
    private static bool TryParseBurst(string text, out Burst value)
    {
        value = default;
        // The length is checked first, because AsSpan(1) would throw on an empty array. "0.5 3 8"
        // means time 0.5 and a count between 3 and 8.
        if (!TryParseNumbers(text, out var n) || n.Length is not (2 or 3) || !TryMakeVarying(n.AsSpan(1), out var count)) return false;
        value = new Burst(n[0], count);
        return true;
    }

    /// <summary>
    /// Empty parts vanish, so a trailing comma does no harm and "1,,2" gives two parts. ItemReader
    /// splits arrays and lists with this too, so there an empty part takes up no place.
    /// </summary>
    public static string[] Parts(string text) => text.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    /// <summary>
    /// An empty text succeeds with an empty array, so callers have to check how many numbers came
    /// out.
    /// </summary>
    private static bool TryParseNumbers(string text, out float[] numbers)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        numbers = new float[words.Length];
        for (var i = 0; i < words.Length; i++)
            if (!TryParseNumber(words[i], out numbers[i])) return false;
        return true;
    }

    /// <summary>
    /// The invariant culture makes the point the decimal sign whatever the system's language. Group
    /// separators are not accepted.
    /// </summary>
    private static bool TryParseNumber(string text, out float number) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out number);
}
