namespace DB.game;

/// <summary>How near a character is to the guaranteed result of a costume draw.</summary>
[Wire(0xD5CB5094)]
public partial class t_costume_gacha_fixed_count : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public short group_id;
    public short gacha_id;
    public byte count;
    public bool used;
}
