using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;
using Engine.Text;

namespace Game;

/// <summary>
/// What players write, made fit to be shown beside the lines of others. Of all tags only two count: emoticons, and "noparse", with which
/// clients send what looks like one.
/// </summary>
internal static partial class ChatText
{
    private const int LongestSent = 1000, LongestShown = 200, MostAccents = 2;

    /// <summary>Takes out what would disturb other lines: breaks, towers of accents, characters that turn the direction or show nothing.</summary>
    public static string Clean(string text)
    {
        var clean = new StringBuilder(Math.Min(text.Length, LongestSent));
        var accents = 0;
        foreach (var rune in text.EnumerateRunes())
        {
            if (clean.Length >= LongestSent) break;
            switch (Rune.GetUnicodeCategory(rune))
            {
                case UnicodeCategory.Format or UnicodeCategory.PrivateUse or UnicodeCategory.OtherNotAssigned:
                    break;
                case UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark or UnicodeCategory.SpacingCombiningMark:
                    if (++accents <= MostAccents) clean.Append(rune);
                    break;
                case UnicodeCategory.Control or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator or UnicodeCategory.SpaceSeparator:
                    if (clean.Length > 0 && clean[^1] != ' ') clean.Append(' ');
                    break;
                default:
                    accents = 0;
                    clean.Append(rune);
                    break;
            }
        }
        return clean.ToString().TrimEnd();
    }

    /// <summary>The line for a label that obeys all tags.</summary>
    public static string Show(ChatMessage message) => message.IsMarkup ? message.message : Show(message.message);

    private static string Show(string text)
    {
        var shown = new StringBuilder(text.Length);
        var (at, room) = (0, LongestShown);
        foreach (Match tag in Known().Matches(text))
        {
            AddPlain(text[at..tag.Index]);
            at = tag.Index + tag.Length;
            if (tag.Groups["plain"] is { Success: true, Value: var plain }) AddPlain(plain);
            else if (room-- > 0) shown.Append(tag.ValueSpan);
        }
        AddPlain(text[at..]);
        return shown.ToString();

        void AddPlain(string part)
        {
            if (room <= 0) return;
            shown.Append(Markup.Plain(part.Length <= room ? part : part[..room] + "…"));
            room -= part.Length;
        }
    }

    [GeneratedRegex("<noparse>(?<plain>.*?)</noparse>|<sprite=15(8[4-9]|9[0-9])>", RegexOptions.Singleline | RegexOptions.ExplicitCapture)]
    private static partial Regex Known();
}
