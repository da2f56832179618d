using DB.game.ranking;

namespace Game;

/// <summary>The rankings of the battles between players, as last told.</summary>
internal sealed class BattleRankings
{
    public List<CommanderRankingPVPData> Top { get; } = [];

    public List<CommanderRankingPVPData> Relative { get; } = [];

    public List<CommanderRankingPVPData> ByRank { get; } = [];

    public List<CommanderRankingPVPData> OfSeason { get; } = [];

    public List<CommanderRankingPVPData> OfLastSeason { get; } = [];

    public t_pvp_honor_ranking? OwnHonor { get; set; }

    public List<t_pvp_honor_ranking> Honor { get; set; } = [];

    public List<t_pvp_honor_ranking> HonorOfLastSeason { get; set; } = [];

    /// <summary>How the lobby in front tells of refusals; true when it has.</summary>
    public Func<eSERVER_ERROR, bool>? DuelCheck { get; set; }

    public Func<eSERVER_ERROR, bool>? HonorCheck { get; set; }
}
