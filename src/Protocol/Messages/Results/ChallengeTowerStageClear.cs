using OutGame;
using Shared;

namespace MultiGame;

/// <summary>The end of a stage of the challenge tower.</summary>
[Wire(0x356236F4)]
public partial class ChallengeTowerStageClear : GameEndBase
{
    public eGameResult result;
    public RewardInfo out_reward_info;
}
