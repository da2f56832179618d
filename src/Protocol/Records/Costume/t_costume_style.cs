namespace DB.game;

/// <summary>The style level that a character reaches by its costumes.</summary>
[Wire(0x21C18097)]
public partial class t_costume_style : t_game
{
    [Key] public CharacterUid character_uid;
    public short style_level;
    public int style_exp;
    public DateTime update_date;
}
