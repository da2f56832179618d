namespace DB.game.chat;

/// <summary>A whisper kept for a character that was offline.</summary>
[Wire(0xD086B35A)]
public partial class t_whisper : t_table
{
    [Key] public CharacterUid receiver_uid;
    [Key] public CharacterUid sender_uid;
    [Key] public long pos;
    public string sender_name;
    public string message;
    public DateTime send_date;
}
