/*
 * The character's own row in the benchmark's record set, keyed by character_uid.
 */
using DB;
using ZozivuVIR;

namespace Bench.Wire;

[Wire(0x70000005)]
public partial class CharacterRow : t_game
{
    [Key] public CharacterUid character_uid;
    public string name;
    public int level;
    [Increase] public int inventory_expansion_count;
    public DateTime create_date;
}
