/*
 * Replaces each marker in a text with the one form that fits the character before it. Replace
 * finds the markers with a regular expression, Choose looks up the pair of forms, and FinalOf
 * works out the final consonant from the character's code.
 */
using System.Text;
using System.Text.RegularExpressions;

namespace Game;

/// <summary>Chooses Korean particles by the character before them. A text marks each place with both forms: "(을)를".</summary>
public sealed partial class Josa
{
    private const string ByDirection = "(으)로";
    private const char FirstSyllable = '가', LastSyllable = '힣';
    /// <summary>
    /// A remainder of 0 means no final consonant and 8 means rieul: '물' lies 3900 after '가', and
    /// 3900 % 28 = 8.
    /// </summary>
    private const int Finals = 28, Rieul = 8;

    private readonly Regex _josaRegex = Markers();

    private readonly Dictionary<string, JosaPair> _josaPatternPaird = new()
    {
        ["(이)가"] = new("이", "가"),
        ["(와)과"] = new("과", "와"),
        ["(을)를"] = new("을", "를"),
        ["(은)는"] = new("은", "는"),
        ["(아)야"] = new("아", "야"),
        ["(이)여"] = new("이여", "여"),
        [ByDirection] = new("으로", "로"),
        ["(이)라"] = new("이라", "라"),
    };

    public string Replace(string src)
    {
        if (!_josaRegex.IsMatch(src)) return src;
        var text = new StringBuilder(src.Length);
        var copied = 0;
        foreach (var marker in _josaRegex.EnumerateMatches(src))
        {
            text.Append(src, copied, marker.Index - copied);
            copied = marker.Index + marker.Length;
            text.Append(Choose(src, marker.Index, src[marker.Index..copied]));
        }
        return text.Append(src, copied, src.Length - copied).ToString();
    }

    public static bool HasJong(char inChar) => FinalOf(inChar) > 0;

    public static bool HasJongExceptRieul(char inChar) => FinalOf(inChar) is > 0 and not Rieul;

    private string Choose(string src, int index, string marker)
    {
        var (afterConsonant, otherwise) = _josaPatternPaird[marker];
        // With nothing before the marker, the form for a consonant is taken.
        if (index == 0) return afterConsonant;
        var before = src[index - 1];
        // Rieul counts as no consonant for this one marker, so 물(으)로 becomes 물로 while 물(을)를
        // becomes 물을. Latin letters and digits have no final here and take the second form.
        return (marker == ByDirection ? HasJongExceptRieul(before) : HasJong(before)) ? afterConsonant : otherwise;
    }

    /// <summary>Syllables are numbered so that those with the same final consonant lie 28 apart.</summary>
    private static int FinalOf(char letter) => letter is >= FirstSyllable and <= LastSyllable ? (letter - FirstSyllable) % Finals : 0;

    /// <summary>
    /// These must be the keys of the dictionary: a marker found here without an entry there makes
    /// Choose throw.
    /// </summary>
    [GeneratedRegex(@"\(이\)가|\(와\)과|\(을\)를|\(은\)는|\(아\)야|\(이\)여|\(으\)로|\(이\)라")]
    private static partial Regex Markers();
}
