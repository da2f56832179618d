/*
 * Reports how a team battle ended, with statistics kept apart for teams and for players.
 */
using OutGame;
using Shared;

namespace MultiGame;

/// <summary>The end of a battle between two teams.</summary>
[Wire(0x99AFB922)]
public partial class PvPHonorGameEnd : GameEndBase
{
    /// <summary>
    /// The negative starting value keeps an unset time distinct from a duration of zero.
    /// </summary>
    public TimeSpan elapsed = TimeSpan.MinValue;
    public eGameResult result;
    public eGameEndReason gameEndReason;
    public List<RewardInfo> out_reward_info_list;
    public List<GameResultStat> out_game_result_stat;
    public List<PVPHonorTeamStat> teamStats;
    public List<PVPHonorPlayerStat> playerStats;
    public List<PvPGameEndRewardNotify> rewardNotify;
}
