namespace Game;

/// <summary>A conversation in whispers, the oldest line first.</summary>
public sealed class ChatMessageList
{
    public List<ChatMessage> chatMessages { get; } = [];

    /// <summary>When something was last said.</summary>
    public DateTime LastTime => chatMessages is [.., var last] ? last.receiveTime : DateTime.MinValue;
}
