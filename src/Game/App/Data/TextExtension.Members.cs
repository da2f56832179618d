/*
 * Answers every lookup with an empty string after calling Unbuilt.Tell; the three fixed texts go
 * through GetText and are therefore empty too.
 */
using Game;

namespace UIExtension;

public static partial class TextExtension
{
    public static string GetText(int textID, params object[] args)
    {
        Unbuilt.Tell();
        return "";
    }

    public static string GetMessageText(int messageID, params object[] args)
    {
        Unbuilt.Tell();
        return "";
    }

    public static string SuccessText() => GetText(1019);

    public static string CompleteText() => GetText(1021);

    public static string TimeoutText() => GetText(1022);
}
