/*
 * A guardian of a character, identified by character_uid and guardian_uid together. PeerGuardian
 * repeats these columns and has to be kept in step.
 */
using DB;
using ZozivuVIR;

namespace Bench.Wire;

[Wire(0x70000004)]
public partial class GuardianRow : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public GuardianUid guardian_uid;
    public int id;
    public byte level;
    public int exp;
    [Increase, Length(2)] public byte[] passive_level;
    public bool is_lock;
    public int exploration_id;
    public DateTime exploration_end_time;
    public bool exploration_reward;
}
