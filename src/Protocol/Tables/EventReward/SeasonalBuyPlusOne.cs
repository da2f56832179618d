namespace TBL.EventReward;

/// <summary>An event that gives something to what is bought.</summary>
[Sheet]
public sealed partial class SeasonalBuyPlusOne
{
    [Key] public readonly int SeasonalBuyPlusOneID;
    /// <summary>The group of SeasonalBuyPlusOneRewardInfo rows that lists this event's products.</summary>
    public readonly int RefSeasonalBuyPlusOneGroupID;
}
