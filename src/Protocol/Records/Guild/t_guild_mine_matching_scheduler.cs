namespace DB.game.guild.mine_matching;

/// <summary>Whether the pairs of a mine war were drawn.</summary>
[Wire(0x666C51AB)]
public partial class t_guild_mine_matching_scheduler
{
    [Key] public int date;
    public bool completed;
}
