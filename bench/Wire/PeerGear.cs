/*
 * Carries the columns of a GearRow, those inherited from ItemRow included, in a form that
 * MemoryPack and MessagePack can write. PeerSet.Of calls Of for each piece in the inventory, so
 * that all serializers work on equal values.
 */
using MemoryPack;
using MessagePack;

namespace Bench.Wire;

[MemoryPackable, MessagePackObject]
public partial class PeerGear
{
    /// <summary>
    /// MessagePack places a field by this number, MemoryPack by the order of declaration, so both
    /// change the bytes.
    /// </summary>
    [Key(0)] public byte eflag;
    [Key(1)] public ulong character_uid;
    [Key(2)] public ulong account_uid;
    [Key(3)] public ulong item_uid;
    [Key(4)] public int item_id;
    [Key(5)] public bool is_lock;
    [Key(6)] public short enchant_level;
    [Key(7)] public short enchant_count;
    [Key(8)] public short reset_count;
    [Key(9)] public byte[] gem_socket_type = [];
    [Key(10)] public int[] gem_socket_item_id = [];
    [Key(11)] public int option_open_exp;
    [Key(12)] public int[] option_open_value_id = [];
    [Key(13)] public DateTime expire_date;

    /// <summary>
    /// The arrays are handed over by reference, so the row and its peer share them.
    /// </summary>
    public static PeerGear Of(GearRow row) => new()
    {
        eflag = (byte)row.eflag,
        character_uid = row.character_uid,
        account_uid = row.account_uid,
        item_uid = row.item_uid,
        item_id = row.item_id,
        is_lock = row.is_lock,
        enchant_level = row.enchant_level,
        enchant_count = row.enchant_count,
        reset_count = row.reset_count,
        gem_socket_type = row.gem_socket_type,
        gem_socket_item_id = row.gem_socket_item_id,
        option_open_exp = row.option_open_exp,
        option_open_value_id = row.option_open_value_id,
        expire_date = row.expire_date,
    };
}
