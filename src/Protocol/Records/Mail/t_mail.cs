namespace DB.game.mail;

/// <summary>A mail that a character received, with up to five rewards. The arrays describe the same rewards.</summary>
[Wire(0xB0D1AB1D)]
public partial class t_mail : Record
{
    [Key] public CharacterUid character_uid;
    [Key] public MailUid mail_uid;
    public eMailType mail_type;
    public CharacterUid sender_character_uid;
    public string sender_character_name;
    public string title;
    public string message;
    public DateTime send_date;
    public DateTime expire_date;
    [Length(5)] public eMailRewardType[] reward_type;

    /// <summary>The currency, item, title or guardian, by the type.</summary>
    [Length(5)] public int[] reward_type_id;

    [Length(5)] public int[] count;
}
