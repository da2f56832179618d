namespace DB.game;

/// <summary>When the shops that change by themselves last did so for a character.</summary>
[Wire(0xB04933D6)]
public partial class t_event_info : t_game
{
    [Key] public CharacterUid character_uid;
    public DateTime SpecialShopUpdateTime;
    public DateTime GuildShopUpdateTime;
    public DateTime update_date;
}
