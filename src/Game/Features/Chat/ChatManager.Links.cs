using System.Text.Json;

namespace Game;

public sealed partial class ChatManager
{
    /// <summary>The link that somebody sent; none for what is no link, or leads nowhere.</summary>
    public static ChatHyperlink? GetHyperlinkFromMessage(string msg)
    {
        try
        {
            return JsonSerializer.Deserialize(msg, ChatLinkForm.Default.ChatHyperlink)?._type == ChatHyperlinkType.DungeonInvite
                ? JsonSerializer.Deserialize(msg, ChatLinkForm.Default.ChatHyperlinkDungeonInvite)
                : null;
        }
        catch (JsonException error)
        {
            Log.Warning($"A link in the chat cannot be read: {error.Message}");
            return null;
        }
    }

    /// <summary>What is shown of a line, and where it leads.</summary>
    private static (string Text, ChatHyperlink? Link) Read(string msg, bool normalText) =>
        normalText || GetHyperlinkFromMessage(msg) is not { } link ? (msg, null) : (link.GetChatMessage(), link);
}
