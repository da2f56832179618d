namespace Game;

/// <summary>What a character has said and heard, and how much more it may write.</summary>
internal sealed class ChatMemory
{
    /// <summary>By kind of channel.</summary>
    public List<ChatMessage>[] Messages { get; } = [.. Enum.GetValues<eChatType>().Select(_ => new List<ChatMessage>())];

    /// <summary>Conversations with single players, in the order in which they began.</summary>
    public List<(ChatUser Partner, ChatMessageList Messages)> Whispers { get; } = [];

    public List<ChatUser> BannedUsers { get; } = [];

    public List<ChatGrade> Grades { get; } = [];
}
