namespace TBL.EventReward;

/// <summary>A page that sells packages which pay out every day.</summary>
[Sheet]
public sealed partial class DefaultMonthlyAmountPackage
{
    [Key] public readonly int DefaultMonthlyAmountPackageID;
    public readonly int MonthlyAmountShopID;
}
