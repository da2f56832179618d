namespace TBL.EventReward;

public sealed partial class DefaultLevelUpPackage
{
    private DefaultLevelUpPackageRewardInfo[]? _steps;

    /// <summary>The rewards in the order in which they are taken.</summary>
    public DefaultLevelUpPackageRewardInfo[] Steps =>
        _steps ??= Array.FindAll(DefaultLevelUpPackageRewardInfo.Array_, step => step.DefaultLevelUpPackageInfoGroupID == DefaultLevelUpPackageInfoGroupID);
}
