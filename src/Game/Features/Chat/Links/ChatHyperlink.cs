using System.Text.Json.Serialization;

namespace Game;

/// <summary>What a line of chat can lead to. It travels as the text of the line.</summary>
public class ChatHyperlink
{
    [JsonPropertyOrder(-1)] public ChatHyperlinkType _type;

    public ChatHyperlink(ChatHyperlinkType type) => _type = type;

    [JsonConstructor]
    internal ChatHyperlink() { }

    public virtual void OnClick() { }

    /// <summary>What is shown instead of the link.</summary>
    public virtual string GetChatMessage() => "";

    public virtual string GetJsonMessage() => System.Text.Json.JsonSerializer.Serialize(this, ChatLinkForm.Default.ChatHyperlink);
}
