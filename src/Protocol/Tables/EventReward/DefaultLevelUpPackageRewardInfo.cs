namespace TBL.EventReward;

/// <summary>A reward for reaching a level.</summary>
[Sheet]
public sealed partial class DefaultLevelUpPackageRewardInfo
{
    [Key] public readonly int DefaultLevelUpPackageInfoID;
    public readonly int DefaultLevelUpPackageInfoGroupID;
    public readonly int Description; // text id of the reward line
    public readonly short RewardStep; // number of the step within the group, from 1
    public readonly short NeedLevel; // character level at which the step can be claimed
    public readonly int RewardID; // fixed reward of the step
}
