namespace DB.game;

/// <summary>How often a character renewed its guild shop.</summary>
[Wire(0x77CD4381)]
public partial class t_guild_shop_refresh : t_game
{
    [Key] public CharacterUid character_uid;
    public int GuildShopRefreshCount;
    public DateTime update_date;
}
