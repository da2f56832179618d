namespace DB.game;

/// <summary>A piece of equipment with its enchants, gems and options.</summary>
[Wire(0xF82625E9)]
public partial class t_equip_item : t_item
{
    public bool is_lock;
    [Increase] public short enchant_level;

    /// <summary>Enchants tried since the count was last reset.</summary>
    [Increase] public short enchant_count;

    [Increase] public short enchant_try_max_count_reset_count;

    /// <summary>The colour of each socket; None where there is no socket.</summary>
    [Length(2)] public eItemGemColorType[] gem_socket_type;

    /// <summary>The gem in each socket; 0 for an empty one.</summary>
    [Length(2)] public int[] gem_socket_item_id;

    /// <summary>Gathered toward the next option line.</summary>
    [Increase] public int option_open_exp;

    /// <summary>The option of each line. Lines open in order; 0 for a closed one.</summary>
    [Length(3)] public int[] option_open_value_id;

    public DateTime expire_date;
}
