namespace TBL.Mission;

/// <summary>The price of another daily mission.</summary>
[Sheet]
public sealed partial class DailyChangeCost
{
    [Key] public readonly short ID;
    public readonly eDailyMissionGroup MissionGroup; // group whose missions this row prices
    public readonly eCostType ChangeCostType; // currency of the price
    public readonly short ChangeCost; // amount of the price
}
