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

    /// <summary>What a press on the line leads to.</summary>
    public ChatHyperlink? hyperlink { get; init; }

    public bool isTranslate { get; set; }

    /// <summary>The client's own words, whose tags count. Nothing that another player wrote may be marked so.</summary>
    public bool IsMarkup { get; init; }

    /// <summary>Tells of the channel itself; nobody said it.</summary>
    public bool IsChannelNotice => character_uid == 0 && chatType is (eChatType.Public or eChatType.Invite);
}
