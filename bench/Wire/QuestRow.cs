/*
 * A quest of a character, identified by character_uid and id together; PeerQuest.Of copies its
 * columns.
 */
using DB;
using ZozivuVIR;

namespace Bench.Wire;

[Wire(0x70000003)]
public partial class QuestRow : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public int id;
    public int task_index;
    [Increase] public int quantity;
    public bool is_new;
    public bool completed;
    public DateTime update_date;
}
