namespace TBL.EventReward;

/// <summary>A reward for reaching a level.</summary>
[Sheet]
public sealed partial class DefaultLevelUpPackageRewardInfo
{
    [Key] public readonly int DefaultLevelUpPackageInfoID;
    public readonly int DefaultLevelUpPackageInfoGroupID;
    /// <summary>Text id of the reward line.</summary>
    public readonly int Description;
    /// <summary>Number of the step within the group, from 1.</summary>
    public readonly short RewardStep;
    /// <summary>Character level at which the step can be claimed.</summary>
    public readonly short NeedLevel;
    /// <summary>Fixed reward of the step.</summary>
    public readonly int RewardID;
}
