namespace TBL.Mission;

/// <summary>The price of another daily mission.</summary>
[Sheet]
public sealed partial class DailyChangeCost
{
    [Key] public readonly short ID;
    public readonly eDailyMissionGroup MissionGroup;
    public readonly eCostType ChangeCostType;
    public readonly short ChangeCost;
}
