namespace DB.game;

/// <summary>How often a character bought a product.</summary>
[Wire(0x836A8DB4)]
public partial class t_purchase_limit_character : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public eCashShopCategoryType category;
    [Key] public int shop_id;
    [Increase] public int count;
    public DateTime update_date;
}
