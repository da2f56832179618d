namespace TBL.EventReward;

/// <summary>A reward for playing time.</summary>
[Sheet]
public sealed partial class SeasonalPlayTimeRewardInfo
{
    [Key] public readonly int SeasonalPlayTimeRewardInfoID;
    public readonly int SeasonalPlayTimeRewardGroupID;
    public readonly int Description; // text id of the reward line
    public readonly ePlayTimeAccumulationType PlayTimeAccumulationCheckType; // unit of the check value
    public readonly short RewardListNo; // number of the reward within the group, from 1
    public readonly short PlayTimeAccumulationCheckValue; // accumulated play time, in that unit, that the reward needs
    public readonly int RewardID;
}
