namespace TBL.EventReward;

/// <summary>A reward for playing time.</summary>
[Sheet]
public sealed partial class SeasonalPlayTimeRewardInfo
{
    [Key] public readonly int SeasonalPlayTimeRewardInfoID;
    public readonly int SeasonalPlayTimeRewardGroupID;
    /// <summary>Text id of the reward line.</summary>
    public readonly int Description;
    /// <summary>Unit of the check value.</summary>
    public readonly ePlayTimeAccumulationType PlayTimeAccumulationCheckType;
    /// <summary>Number of the reward within the group, from 1.</summary>
    public readonly short RewardListNo;
    /// <summary>Accumulated play time, in that unit, that the reward needs.</summary>
    public readonly short PlayTimeAccumulationCheckValue;
    public readonly int RewardID;
}
