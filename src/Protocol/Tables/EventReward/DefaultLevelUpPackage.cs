namespace TBL.EventReward;

/// <summary>A page that sells a package for reaching levels.</summary>
[Sheet]
public sealed partial class DefaultLevelUpPackage
{
    [Key] public readonly int DefaultLevelUpPackageID;
    public readonly int DefaultLevelUpPackageInfoGroupID;
}
