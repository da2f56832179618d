/*
 * Looks up a message by its number and gives back the longest stretch of it in one language. The
 * tables are read once, when the first message is asked for, and kept in s_messages; OfMessage
 * then cuts the stored text anew at each call.
 */
using System.Globalization;

namespace Play.Driver;

/// <summary>What the game says, as it stands in its tables: English, then Korean.</summary>
internal static class Words
{
    private const string Popups = "MessagePopupTable.MessagePopup.tsv", Between = " // ";

    private static readonly Lazy<Dictionary<int, string>> s_messages = new(Read);

    /// <summary>The longest piece of a message that has nothing inserted.</summary>
    public static string OfMessage(int id, bool inKorean)
    {
        var text = s_messages.Value[id].Split(Between)[inKorean ? 1 : 0];
        // The tables write a line break as a backslash and an n. From "Hail, {0}!\nThe gate is
        // open." come "Hail, ", "!" and "The gate is open.", and the last is returned.
        return text.Split("\\n").SelectMany(static line => System.Text.RegularExpressions.Regex.Split(line, @"\{\d\}")).MaxBy(static piece => piece.Length)!.Trim();
    }

    private static Dictionary<int, string> Read()
    {
        var messages = new Dictionary<int, string>();
        foreach (var file in Directory.EnumerateFiles(Path.Combine(Programs.Content, "../../content/Tables"), Popups, SearchOption.AllDirectories))
        {
            var rows = File.ReadLines(file).Where(static line => !line.StartsWith('#')).Select(static line => line.Split('\t')).ToArray();
            var text = Array.IndexOf(rows[0], "ContentMsgID");
            // A row too short to reach the text column is skipped; of two rows with one number,
            // the one read last stays.
            foreach (var row in rows.Skip(1).Where(row => row.Length > text)) messages[int.Parse(row[0], CultureInfo.InvariantCulture)] = row[text];
        }
        return messages;
    }
}
