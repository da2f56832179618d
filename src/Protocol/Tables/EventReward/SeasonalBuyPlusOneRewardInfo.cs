namespace TBL.EventReward;

/// <summary>A product of such an event.</summary>
[Sheet]
public sealed partial class SeasonalBuyPlusOneRewardInfo
{
    [Key] public readonly int SeasonalBuyPlusOneInfoID;
    public readonly int SeasonalBuyPlusOneGroupID;
    public readonly int RefCostShopID;
}
