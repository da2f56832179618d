using OutGame;
using Shared;

namespace MultiGame;

/// <summary>The end of a dungeon or a raid.</summary>
[Wire(0x35C67766)]
public partial class DungeonGameEnd : GameEndBase
{
    public TimeSpan elapsed = TimeSpan.MinValue;
    public eGameResult result;
    public List<RewardInfo> out_reward_info_list;
    public List<GameResultStat> out_game_result_stat;

    /// <summary>When the dungeon can be played again.</summary>
    public DateTime out_restart_date;
}
