using UIExtension;

namespace Extensions;

public static class StringExtensions
{
    /// <summary>How a chat channel is called.</summary>
    public static string ToTranslation(this eChatType type) => type switch
    {
        <= eChatType.System => TextExtension.GetText(61000001 + (int)type),
        eChatType.Invite => TextExtension.GetText(200510),
        _ => type.ToString(),
    };

    /// <summary>Writes a number below 100 as two digits.</summary>
    public static void ToCharD2(this int value, char[] buffer, int index)
    {
        buffer[index] = (char)('0' + value / 10);
        buffer[index + 1] = (char)('0' + value % 10);
    }
}
