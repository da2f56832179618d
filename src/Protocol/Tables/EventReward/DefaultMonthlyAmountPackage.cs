namespace TBL.EventReward;

/// <summary>A page that sells packages which pay out every day.</summary>
[Sheet]
public sealed partial class DefaultMonthlyAmountPackage
{
    [Key] public readonly int DefaultMonthlyAmountPackageID; // event group id of the package event
    public readonly int MonthlyAmountShopID; // the monthly-amount shop product that the event page offers
}
