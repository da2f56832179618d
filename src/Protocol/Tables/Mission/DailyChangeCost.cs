namespace TBL.Mission;

/// <summary>The price of another daily mission.</summary>
[Sheet]
public sealed partial class DailyChangeCost
{
    [Key] public readonly short ID;
    /// <summary>Group whose missions this row prices.</summary>
    public readonly eDailyMissionGroup MissionGroup;
    /// <summary>Currency of the price.</summary>
    public readonly eCostType ChangeCostType;
    /// <summary>Amount of the price.</summary>
    public readonly short ChangeCost;
}
