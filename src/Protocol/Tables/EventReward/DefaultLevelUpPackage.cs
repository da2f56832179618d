namespace TBL.EventReward;

/// <summary>A page that sells a package for reaching levels.</summary>
[Sheet]
public sealed partial class DefaultLevelUpPackage
{
    [Key] public readonly int DefaultLevelUpPackageID; // event group id of the level-up package event
    public readonly int DefaultLevelUpPackageInfoGroupID; // the reward group in DefaultLevelUpPackageRewardInfo
}
