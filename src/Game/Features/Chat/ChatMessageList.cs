namespace Game;

/// <summary>A conversation in whispers, the oldest line first.</summary>
public sealed class ChatMessageList
{
    public List<ChatMessage> chatMessages { get; } = [];
}
