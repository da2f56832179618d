using DB.game.ranking;
using DB.guild_ranking;

namespace Service;

/// <summary>A ranking of all as it was counted at midnight, and the night before.</summary>
[Wire(0x524B4E47)]
internal sealed partial class CountedRanking : Record, IMarked
{
    [Key] public int kind;

    /// <summary>The day that was counted.</summary>
    public int day;
    public List<t_total_ranking> players;
    public List<t_guild_total_ranking> guilds;

    /// <summary>An unmarked row would be kept without its columns.</summary>
    void IMarked.MarkAll(eDirtyFlag flag)
    {
        eflag = flag;
        foreach (var row in players.Concat(guilds)) row.eflag = flag;
    }
}
