using Game;
using TBL.LoginMessageTable;

namespace UIExtension;

/// <summary>
/// The texts of the present language by their numbers. Words and messages that the tables lack are looked for among those built in
/// for the login; what is found nowhere is empty.
/// </summary>
public static partial class TextExtension
{
    private const int Success = 1019, Failure = 1020, Complete = 1021, Timeout = 1022;

    private static readonly Dictionary<int, TextEntry> wordMap = new(20000);
    private static readonly Dictionary<int, TextEntry> messageMap = new(20000);
    private static readonly Dictionary<int, TextEntry> nickNameMap = new(5000);
    private static string success_text = "";

    public static bool GetText(int textID, out string text) => Find(wordMap, textID, out text) || GetLgoinMessageText(textID, out text);

    /// <summary>The word with its places filled; as it is stored when nothing is to fill them.</summary>
    public static string GetText(int textID, params object[] args) => GetText(textID, out var text) ? StringUtil.Format(text, args) : "";

    public static bool GetMessageText(int messageID, out string message) =>
        Find(messageMap, messageID, out message) || GetLgoinMessageText(messageID, out message);

    /// <inheritdoc cref="GetText(int, object[])"/>
    public static string GetMessageText(int messageID, params object[] args) =>
        GetMessageText(messageID, out var message) ? StringUtil.Format(message, args) : "";

    public static bool GetNickName(int textID, out string text) => Find(nickNameMap, textID, out text);

    public static string GetNickName(int textID) => GetNickName(textID, out var text) ? text : "";

    /// <summary>A text of those built in for the login only.</summary>
    public static bool GetLgoinMessageText(int messageID, out string message)
    {
        var isFound = LoginMessage.Map_.TryGetValue(messageID, out var row);
        message = row?.Text ?? "";
        return isFound;
    }

    /// <inheritdoc cref="GetText(int, object[])"/>
    public static string GetLgoinMessageText(int messageID, params object[] args) =>
        GetLgoinMessageText(messageID, out var message) ? StringUtil.Format(message, args) : "";

    public static string SuccessText() => success_text.Length > 0 ? success_text : success_text = GetText(Success);

    public static string FailureText() => GetText(Failure);

    public static string CompleteText() => GetText(Complete);

    public static string TimeoutText() => GetText(Timeout);

    private static bool Find(Dictionary<int, TextEntry> map, int id, out string text)
    {
        var isFound = map.TryGetValue(id, out var entry);
        text = isFound ? entry.Text : "";
        return isFound;
    }

    private readonly record struct TextEntry(string Text, string TableName);
}
