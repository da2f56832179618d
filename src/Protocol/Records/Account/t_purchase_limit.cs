namespace DB.game.pc.shared;

/// <summary>How often an account bought a product.</summary>
[Wire(0x83DBACCA)]
public partial class t_purchase_limit : Record
{
    [Key] public AccountUid account_uid;
    [Key] public eCashShopCategoryType category;
    [Key] public int shop_id;
    [Increase] public int count;
    [Stamp] public DateTime update_date;
}
