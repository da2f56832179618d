using OutGame;
using Shared;

namespace MultiGame;

/// <summary>The end of a game on a battlefield.</summary>
[Wire(0x09C7C2EE), Waiting("There is no battle of realms.")]
public partial class BattleFieldGameEnd : GameEndBase
{
    public TimeSpan elapsed = TimeSpan.MinValue;
    public eGameResult result;
    public List<RewardInfo> out_reward_info_list;
    public List<GameResultStat> out_game_result_stat;
}
