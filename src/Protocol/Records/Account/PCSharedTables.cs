namespace DB.game.pc.shared;

/// <summary>What all characters of an account share.</summary>
[Wire(0xE50A7CC1), Owner("account_uid")]
public partial class PCSharedTables : RecordSet<PCSharedTables>
{
    public t_character_list character_list;
    public List<t_equip_item> storage;
    public List<t_consume_item> consume_storage;
    public List<t_purchase_limit> purchase_limit;
}
