/*
 * Reports how a duel ended, with rewards, result lines and duel statistics in separate lists.
 */
using OutGame;
using Shared;

namespace MultiGame;

/// <summary>The end of a duel.</summary>
[Wire(0xAE151265)]
public partial class PvPCrimsonBattleGameEnd : GameEndBase
{
    /// <summary>
    /// Starts at the smallest, negative TimeSpan, so an unset time differs from zero.
    /// </summary>
    public TimeSpan elapsed = TimeSpan.MinValue;
    public eGameResult result;
    public ePvPGameRankingResult gameRankingResult;
    public List<RewardInfo> out_reward_info_list;
    public List<GameResultStat> out_game_result_stat;
    public List<PVPCrimsonBattlePlayerStat> playerStats;
    public eGameEndReason gameEndReason;
    public List<PvPGameEndRewardNotify> rewardNotify;
}
