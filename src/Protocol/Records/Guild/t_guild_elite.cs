/*
 * Keeps one elite's growth and placement, keyed by guild and elite_id; its rotation is a single
 * angle, euler_y.
 */
namespace DB.game.guild;

/// <summary>An elite guard of a guild.</summary>
[Wire(0x5AD51D23)]
public partial class t_guild_elite : Record
{
    [Key] public GuildUid guild_uid;
    [Key] public short elite_id;
    [Increase] public short elite_grade;
    [Increase] public int elite_exp;
    public float pos_x;
    public float pos_y;
    public float pos_z;
    public float euler_y;
}
