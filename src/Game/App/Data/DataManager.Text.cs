using System.Globalization;
using UIExtension;

namespace Game;

public sealed partial class DataManager
{
    private const int LevelFormat = 150020, LevelAndNameFormat = 150027;

    public bool IsMessageFromID(int ID) => TextExtension.GetMessageText(ID, out _);

    /// <summary>
    /// A message as it is stored, for the caller to fill in. Korean particles are chosen here, by what stands before them in the
    /// stored text.
    /// </summary>
    public string GetMessageFromID(int ID, string? defaultMessage = null)
    {
        if (!TextExtension.GetMessageText(ID, out var message)) message = defaultMessage ?? $"Failed Message String: {ID}";
        return _language == DeviceLanguage.Korean ? ConvertJosa.Replace(message) : message;
    }

    /// <summary>A word as it is stored. Others recognise a missing one by "Failed Word String:".</summary>
    public string GetTextFromID(int ID, string? defaultText = null) =>
        TextExtension.GetText(ID, out var text) ? text : defaultText ?? $"Failed Word String: {ID}";

    /// <summary>A word with its places filled; a text that does not fit the arguments fails.</summary>
    public string GetTextFormatFromID(int ID, params object[] array) => string.Format(CultureInfo.InvariantCulture, GetTextFromID(ID, ""), array);

    /// <summary>"{0}" is the level.</summary>
    public string LevelStringFormatWithArgument1() => GetTextFromID(LevelFormat);

    /// <summary>"{0}" is the level, "{1}" the name.</summary>
    public string LevelStringFormatWithArgument2() => GetTextFromID(LevelAndNameFormat);
}
