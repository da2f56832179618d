/*
 * Answers text lookups straight from the rows of the Message and Word tables.
 */
using TBL.Message_UI;

namespace Game;

public sealed partial class DataManager
{
    public DeviceLanguage Language => DeviceLanguage.English;

    public bool IsMessageFromID(int ID) => Message.Map_.ContainsKey(ID);

    /// <summary>
    /// Without a row the caller's default is used, and without a default a visible marker: "Failed
    /// Message String: 5" for ID 5.
    /// </summary>
    public string GetMessageFromID(int ID, string? defaultMessage = null) =>
        Message.Map_.TryGetValue(ID, out var row) ? row.Text : defaultMessage ?? $"Failed Message String: {ID}";

    public string GetTextFromID(int ID, string? defaultText = null) =>
        Word.Map_.TryGetValue(ID, out var row) ? row.Text : defaultText ?? $"Failed Word String: {ID}";
}
