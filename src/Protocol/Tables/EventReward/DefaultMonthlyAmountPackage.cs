namespace TBL.EventReward;

/// <summary>A page that sells packages which pay out every day.</summary>
[Sheet]
public sealed partial class DefaultMonthlyAmountPackage
{
    /// <summary>Event group id of the package event.</summary>
    [Key] public readonly int DefaultMonthlyAmountPackageID;
    /// <summary>The monthly-amount shop product that the event page offers.</summary>
    public readonly int MonthlyAmountShopID;
}
