/*
 * Holds the rows that the wire benchmark writes and reads: one each for exp and character, and
 * lists of gear, quests and guardians. Full makes them from the three counts, deriving values from
 * the index and using one fixed date, so that each run measures the same data.
 */
using DB.game;
using ZozivuVIR;

namespace Bench.Wire;

/// <summary>The rows of one character, as they arrive when it enters the world.</summary>
[Wire(0x70000006), Owner("character_uid")]
public partial class CharacterSet : RecordSet<CharacterSet>
{
    public t_exp exp;
    public CharacterRow character;
    [Length(256)] public List<GearRow> inventory;
    public List<QuestRow> quest;
    [Length(256)] public List<GuardianRow> guardianList;

    public static CharacterSet Full(int gear, int quests, int guardians)
    {
        var date = new DateTime(2026, 1, 2, 3, 4, 5);
        // The nested initializers set fields of objects that are already there, so exp and
        // character must exist once the constructor has run, and so must the lists filled below.
        var set = new CharacterSet
        {
            exp = { value = 123456, update_date = date },
            character = { name = "Aldric the Grey", level = 61, create_date = date },
        };
        (set.exp.eflag, set.character.eflag) = (eDirtyFlag.TRANSPORT, eDirtyFlag.TRANSPORT);
        for (var i = 0; i < gear; i++)
        {
            // For i = 7 this gives item_uid 90,000,000,007, item_id 40,007, a locked piece and
            // enchant_level 7; at i = 15 the level is back at 0.
            set.inventory.Add(new GearRow
            {
                eflag = eDirtyFlag.TRANSPORT,
                account_uid = 77,
                item_uid = 90_000_000_000 + (ulong)i,
                item_id = 40_000 + i,
                is_lock = i % 7 == 0,
                enchant_level = (short)(i % 15),
                gem_socket_type = [1, 3],
                gem_socket_item_id = [i, 0],
                option_open_value_id = [i, 5, 0],
                expire_date = date,
            });
        }
        for (var i = 0; i < quests; i++)
        {
            set.quest.Add(new QuestRow { eflag = eDirtyFlag.TRANSPORT, id = 1000 + i, task_index = i % 4, quantity = i, completed = i % 2 == 0, update_date = date });
        }
        for (var i = 0; i < guardians; i++)
        {
            set.guardianList.Add(new GuardianRow
            {
                eflag = eDirtyFlag.TRANSPORT,
                guardian_uid = 5_000_000 + (ulong)i,
                id = 200 + i,
                level = (byte)i,
                exp = i * 31,
                passive_level = [1, 2],
                exploration_end_time = date,
            });
        }
        // No row above is given its character_uid; the key is set on the whole set, once all the
        // rows are in it.
        set.SetKey(4711);
        return set;
    }
}
