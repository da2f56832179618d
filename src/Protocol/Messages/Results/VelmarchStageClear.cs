using OutGame;

namespace MultiGame;

/// <summary>The end of a floor, played or skipped.</summary>
[Wire(0x7E0DD72B)]
public partial class VelmarchStageClear : GameEndBase
{
    /// <summary>The floor was skipped, not played.</summary>
    public bool isSweepReward;

    public short stage;
    public List<RewardInfo> outRewardInfoList;
}
