namespace DB.game;

/// <summary>One product of a character's guild shop.</summary>
[Wire(0xD0FE73EE)]
public partial class t_guild_shop_product : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public int InnerIndex;
    public int GuildShopProductID;
    public bool is_open;
    public bool is_purchase;
    public DateTime update_date;
}
