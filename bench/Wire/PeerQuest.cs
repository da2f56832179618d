/*
 * The columns of a QuestRow for MemoryPack and MessagePack; PeerSet.Of calls Of for each quest in
 * the list.
 */
using MemoryPack;
using MessagePack;

namespace Bench.Wire;

[MemoryPackable, MessagePackObject]
public partial class PeerQuest
{
    [Key(0)] public byte eflag;
    [Key(1)] public ulong character_uid;
    [Key(2)] public int id;
    [Key(3)] public int task_index;
    [Key(4)] public int quantity;
    [Key(5)] public bool is_new;
    [Key(6)] public bool completed;
    [Key(7)] public DateTime update_date;

    /// <summary>
    /// All columns are plain values, so the peer does not follow later changes to the row.
    /// </summary>
    public static PeerQuest Of(QuestRow row) => new()
    {
        eflag = (byte)row.eflag,
        character_uid = row.character_uid,
        id = row.id,
        task_index = row.task_index,
        quantity = row.quantity,
        is_new = row.is_new,
        completed = row.completed,
        update_date = row.update_date,
    };
}
