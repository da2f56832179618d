/*
 * Stands beside t_exp for the two other serializers; PeerSet.Of copies the values.
 */
using MemoryPack;
using MessagePack;

namespace Bench.Wire;

[MemoryPackable, MessagePackObject]
public partial class PeerExp
{
    [Key(0)] public byte eflag;
    [Key(1)] public ulong character_uid;
    [Key(2)] public long value;
    [Key(3)] public DateTime update_date;
}
