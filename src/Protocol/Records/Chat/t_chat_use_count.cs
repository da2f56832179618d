namespace DB.game.chat;

/// <summary>How often a character wrote in a channel.</summary>
[Wire(0x251FED14)]
public partial class t_chat_use_count : t_table
{
    [Key] public CharacterUid character_uid;
    [Key] public eChatType chat_type;
    public int count;
    public DateTime recent_send_date;
    public DateTime reset_date;
}
