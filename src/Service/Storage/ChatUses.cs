using DB.game.chat;

namespace Service;

/// <summary>How often a character has written where that is limited.</summary>
[Wire(0x43485553), Owner("character_uid")]
public sealed partial class ChatUses : RecordSet<ChatUses>
{
    public List<t_chat_use_count> list;
}
