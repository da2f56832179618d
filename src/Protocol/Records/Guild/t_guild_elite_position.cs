namespace DB.game.guild;

/// <summary>Where the elites of a guild stand.</summary>
[Wire(0x98267062)]
public partial class t_guild_elite_position : Record
{
    [Key] public GuildUid guild_uid;

    /// <summary>The elite in each place; below 1 for none.</summary>
    [Increase, Length(5)] public short[] elite_position_list;

    [Stamp] public DateTime change_date;
}
