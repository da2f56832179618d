using DB.game.ranking;
using DB.guild_ranking;

namespace Game;

/// <summary>The rankings of all, which are counted every night, and what of them the player has not seen yet.</summary>
internal sealed class TotalRankings
{
    public Pair<t_total_ranking> Duels { get; } = new();

    /// <summary>By season, not by day.</summary>
    public Pair<t_pvp_honor_ranking> Honor { get; } = new();

    public Pair<t_total_ranking> Kills { get; } = new();

    public Pair<t_total_ranking> BattlePower { get; } = new();

    public Pair<t_total_ranking> ItemLevel { get; } = new();

    public Pair<t_total_ranking> Bosses { get; } = new();

    public Pair<t_guild_total_ranking> GuildPoints { get; } = new();

    public Pair<t_guild_total_ranking> GuildPower { get; } = new();

    public bool IsReceived { get; set; }

    /// <summary>The day of the last requests.</summary>
    public int RequestDay { get; set; }

    /// <summary>Whose marks were worked out last.</summary>
    public CharacterUid Owner { get; set; }

    /// <summary>The day whose renewal was settled, -1 for none.</summary>
    public int RenewalDay { get; set; } = -1;

    public bool IsRenewed { get; set; }

    /// <summary>Ranks that the player has not seen yet.</summary>
    public Dictionary<ContentsType, int> News { get; } = [];

    public int OwnGuildPoints { get; set; } = RankManager.NoRank;

    public int OwnGuildPower { get; set; } = RankManager.NoRank;

    /// <summary>What was counted last, and what was before.</summary>
    internal sealed class Pair<T>
    {
        public List<T> Current { get; } = [];

        public List<T> Previous { get; } = [];

        public void Clear()
        {
            Current.Clear();
            Previous.Clear();
        }
    }
}
