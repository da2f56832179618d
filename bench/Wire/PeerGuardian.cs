/*
 * Gives MemoryPack and MessagePack the same columns as a GuardianRow, with the ids as plain
 * numbers and the flag as a byte. PeerSet.Of turns each guardian of the set into one through Of.
 */
using MemoryPack;
using MessagePack;

namespace Bench.Wire;

[MemoryPackable, MessagePackObject]
public partial class PeerGuardian
{
    [Key(0)] public byte eflag;
    [Key(1)] public ulong character_uid;
    [Key(2)] public ulong guardian_uid;
    [Key(3)] public int id;
    [Key(4)] public byte level;
    [Key(5)] public int exp;
    [Key(6)] public byte[] passive_level = [];
    [Key(7)] public bool is_lock;
    [Key(8)] public int exploration_id;
    [Key(9)] public DateTime exploration_end_time;
    [Key(10)] public bool exploration_reward;

    /// <summary>
    /// passive_level is the row's own array and no copy, so a change to its elements would show in
    /// both.
    /// </summary>
    public static PeerGuardian Of(GuardianRow row) => new()
    {
        eflag = (byte)row.eflag,
        character_uid = row.character_uid,
        guardian_uid = row.guardian_uid,
        id = row.id,
        level = row.level,
        exp = row.exp,
        passive_level = row.passive_level,
        is_lock = row.is_lock,
        exploration_id = row.exploration_id,
        exploration_end_time = row.exploration_end_time,
        exploration_reward = row.exploration_reward,
    };
}
