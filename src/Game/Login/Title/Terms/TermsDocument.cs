using System.Text;
using System.Text.RegularExpressions;

namespace Game;

/// <summary>A long plain text from the web, in pieces that can be laid out one by one.</summary>
internal static partial class TermsDocument
{
    private static ReadOnlySpan<byte> ByteOrderMark => [0xEF, 0xBB, 0xBF];

    public static string Decode(ReadOnlySpan<byte> body) =>
        Encoding.UTF8.GetString(body.Length > ByteOrderMark.Length && body.StartsWith(ByteOrderMark) ? body[ByteOrderMark.Length..] : body);

    /// <summary>Each paragraph ends with the first empty line after its beginning, the last one with the text.</summary>
    public static List<string> SplitParagraphs(string text)
    {
        var paragraphs = new List<string>();
        var paragraph = new StringBuilder();
        foreach (var line in LineEnd.Split(text))
        {
            paragraph.Append(line).Append('\n');
            if (line.Length == 0) Finish();
        }
        Finish();
        return paragraphs;

        void Finish()
        {
            if (paragraph.Length > 0) paragraphs.Add(paragraph.ToString());
            paragraph.Clear();
        }
    }

    [GeneratedRegex("\r\n|\r|\n")]
    private static partial Regex LineEnd { get; }
}
