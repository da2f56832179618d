namespace TBL.EventReward;

/// <summary>A reward for playing time.</summary>
[Sheet]
public sealed partial class SeasonalPlayTimeRewardInfo
{
    [Key] public readonly int SeasonalPlayTimeRewardInfoID;
    public readonly int SeasonalPlayTimeRewardGroupID;
    public readonly int Description;
    public readonly ePlayTimeAccumulationType PlayTimeAccumulationCheckType;
    public readonly short RewardListNo;
    public readonly short PlayTimeAccumulationCheckValue;
    public readonly int RewardID;
}
