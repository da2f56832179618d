namespace Game;

/// <summary>What a character keeps of the chat from one start to the next.</summary>
public sealed class ChatContainer
{
    private const int KindsInAll = 9;

    /// <summary>Conversations with single players, in the order in which they began.</summary>
    public List<(ChatUser Partner, ChatMessageList Messages)> WhisperChatMessageList { get; } = [];

    /// <summary>Whom the player does not want to hear.</summary>
    public List<ChatUser> BannedUserList { get; } = [];

    /// <summary>Lines to send at a press, by their place.</summary>
    public Dictionary<int, string> MacroList { get; } = [];

    /// <summary>By kind of channel: whether the tab of all kinds counts its lines as read.</summary>
    public bool[] allChatToggleOption { get; } = [.. Enumerable.Repeat(true, KindsInAll)];
}
