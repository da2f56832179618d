namespace TBL.EventReward;

/// <summary>A page that sells a package for reaching levels.</summary>
[Sheet]
public sealed partial class DefaultLevelUpPackage
{
    /// <summary>Event group id of the level-up package event.</summary>
    [Key] public readonly int DefaultLevelUpPackageID;
    /// <summary>The reward group in DefaultLevelUpPackageRewardInfo.</summary>
    public readonly int DefaultLevelUpPackageInfoGroupID;
}
