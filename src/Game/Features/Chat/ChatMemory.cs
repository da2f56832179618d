namespace Game;

/// <summary>What a character has said and heard, and how much more it may write.</summary>
internal sealed class ChatMemory
{
    /// <summary>By kind of channel.</summary>
    public List<ChatMessage>[] Messages { get; } = [.. Enum.GetValues<eChatType>().Select(_ => new List<ChatMessage>())];

    public List<ChatGrade> Grades { get; } = [];

    /// <summary>None until something of it is needed.</summary>
    public ChatContainer? Container { get; set; }

    /// <summary>Whose container it is.</summary>
    public ulong Owner { get; set; }

    public ChatMessage? MiniChatMessage { get; set; }

    public int SelectedTab { get; set; }

    public ChatUser? SelectedWhisperUser { get; set; }

    /// <summary>What the player was writing when something else closed the window.</summary>
    public string UnfinishedLine { get; set; } = "";
}
