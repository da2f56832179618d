/*
 * Mirrors t_mail from the other side: character_uid is the sender here and the receiver there.
 */
namespace DB.game.mail;

/// <summary>A mail that a character sent.</summary>
[Wire(0x5CA80E10)]
public partial class t_send_mail_history : Record
{
    [Key] public CharacterUid character_uid;
    [Key] public MailUid mail_uid;
    public CharacterUid receiver_character_uid;
    public string receiver_character_name;
    public string title;
    public string message;
    public DateTime send_date;
    public DateTime expire_date;
    /// <summary>
    /// The same index in these three arrays describes one reward, so change them together.
    /// </summary>
    [Length(5)] public eMailRewardType[] reward_type;
    [Length(5)] public int[] reward_type_id;
    [Length(5)] public int[] count;
}
