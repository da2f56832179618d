namespace TBL.EventReward;

/// <summary>A reward for reaching a level.</summary>
[Sheet]
public sealed partial class DefaultLevelUpPackageRewardInfo
{
    [Key] public readonly int DefaultLevelUpPackageInfoID;
    public readonly int DefaultLevelUpPackageInfoGroupID;
    public readonly int Description;
    public readonly short RewardStep;
    public readonly short NeedLevel;
    public readonly int RewardID;
}
