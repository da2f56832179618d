/*
 * Adds the columns of gear to the three keys and the item_id inherited from ItemRow. PeerGear.Of
 * copies them one by one, so a new column is needed there as well.
 */
using ZozivuVIR;

namespace Bench.Wire;

/// <summary>A piece of equipment, as characters carry it.</summary>
[Wire(0x70000002)]
public partial class GearRow : ItemRow
{
    public bool is_lock;
    [Increase] public short enchant_level;
    [Increase] public short enchant_count;
    [Increase] public short reset_count;
    [Length(2)] public byte[] gem_socket_type;
    [Length(2)] public int[] gem_socket_item_id;
    [Increase] public int option_open_exp;
    [Length(3)] public int[] option_open_value_id;
    public DateTime expire_date;
}
