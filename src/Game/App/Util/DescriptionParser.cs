using System.Text;
using DB;

namespace Game;

/// <summary>Puts what the player is called, and the like, in the place of tags such as "&lt;key_CharacterName&gt;".</summary>
public static class DescriptionParser
{
    private const string TagBegin_KeyWord = "<key_";
    private const string TagEnd_KeyWord = ">";

    private static readonly Dictionary<string, DescKeyword> dict = new(StringComparer.OrdinalIgnoreCase)
    {
        [nameof(DescKeyword.CharacterName)] = DescKeyword.CharacterName,
    };

    private static readonly StringBuilder sb = new(512);

    public static string Process(string text)
    {
        sb.Clear();
        var at = 0;
        while (FindNextTag(text, at) is (true, var start, var end))
        {
            sb.Append(text, at, start - at);
            sb.Append(TranslateKeyWord(text[(start + TagBegin_KeyWord.Length)..end]));
            at = end + TagEnd_KeyWord.Length;
        }
        return sb.Append(text, at, text.Length - at).ToString();
    }

    /// <summary>Where the next whole tag begins, and where its closing sign stands.</summary>
    public static (bool Found, int Start, int End) FindNextTag(string text, int statIndex)
    {
        var start = text.IndexOf(TagBegin_KeyWord, statIndex, StringComparison.OrdinalIgnoreCase);
        var end = start < 0 ? -1 : text.IndexOf(TagEnd_KeyWord, start, StringComparison.Ordinal);
        return end < 0 ? (false, -1, -1) : (true, start, end);
    }

    /// <summary>What the keyword stands for; an unknown one stands for itself.</summary>
    public static string TranslateKeyWord(string text) =>
        dict.GetValueOrDefault(text) == DescKeyword.CharacterName ? RecordHost.Player.character_name.name : text;
}
