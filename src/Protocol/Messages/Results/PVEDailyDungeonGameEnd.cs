using OutGame;
using Shared;

namespace MultiGame;

/// <summary>The end of a daily dungeon.</summary>
[Wire(0xD275DABA)]
public partial class PVEDailyDungeonGameEnd : GameEndBase
{
    public eGameResult result;

    /// <summary>Which of the rewards was earned.</summary>
    public int ClearRewardIndex;

    public List<RewardInfo> RewardInfoList;
    public DateTime EndTime;
}
