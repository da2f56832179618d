/*
 * Gathers a whole character into one object, which WireBench hands to MemoryPack and MessagePack.
 * Of copies exp and character itself and leaves the lists to the Of of each element type. A column
 * added to a row must be added to its peer and copied, or the serializers no longer carry the same
 * data.
 */
using MemoryPack;
using MessagePack;

namespace Bench.Wire;

/// <summary>The same rows and columns, declared for the serializers that are measured beside ours.</summary>
[MemoryPackable, MessagePackObject]
public partial class PeerSet
{
    [Key(0)] public PeerExp exp = new();
    [Key(1)] public PeerCharacter character = new();
    [Key(2)] public List<PeerGear> inventory = [];
    [Key(3)] public List<PeerQuest> quest = [];
    [Key(4)] public List<PeerGuardian> guardianList = [];

    /// <summary>
    /// character_uid is copied by value, so a key given to the set afterwards would not reach the
    /// peers.
    /// </summary>
    public static PeerSet Of(CharacterSet set) => new()
    {
        exp = new PeerExp { eflag = (byte)set.exp.eflag, character_uid = set.exp.character_uid, value = set.exp.value, update_date = set.exp.update_date },
        character = new PeerCharacter
        {
            eflag = (byte)set.character.eflag,
            character_uid = set.character.character_uid,
            name = set.character.name,
            level = set.character.level,
            inventory_expansion_count = set.character.inventory_expansion_count,
            create_date = set.character.create_date,
        },
        inventory = [.. set.inventory.Select(PeerGear.Of)],
        quest = [.. set.quest.Select(PeerQuest.Of)],
        guardianList = [.. set.guardianList.Select(PeerGuardian.Of)],
    };
}
