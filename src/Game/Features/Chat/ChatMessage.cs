namespace Game;

/// <summary>A line of chat as it is shown.</summary>
public sealed class ChatMessage
{
    /// <summary>The speaker; 0 for a notice.</summary>
    public ulong character_uid { get; init; }

    public string character_name { get; init; } = "";

    public string message { get; set; } = "";

    public eChatType chatType { get; init; }

    public eCharacterClassType class_type { get; init; }

    /// <summary>By the server's clock; of a whisper, when it was sent.</summary>
    public DateTime receiveTime { get; init; }

    public bool IsRead { get; set; }
}
