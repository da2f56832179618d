/*
 * The columns of CharacterRow for MemoryPack and MessagePack, with the flag as a plain byte;
 * PeerSet.Of fills them in.
 */
using MemoryPack;
using MessagePack;

namespace Bench.Wire;

[MemoryPackable, MessagePackObject]
public partial class PeerCharacter
{
    [Key(0)] public byte eflag;
    [Key(1)] public ulong character_uid;
    [Key(2)] public string name = "";
    [Key(3)] public int level;
    [Key(4)] public int inventory_expansion_count;
    [Key(5)] public DateTime create_date;
}
