namespace TBL.EventReward;

/// <summary>A product of such an event.</summary>
[Sheet]
public sealed partial class SeasonalBuyPlusOneRewardInfo
{
    [Key] public readonly int SeasonalBuyPlusOneInfoID;
    /// <summary>Group of the row (equals RefSeasonalBuyPlusOneGroupID of its event).</summary>
    public readonly int SeasonalBuyPlusOneGroupID;
    /// <summary>The product offered: the CostShopID of a TBL.Shop.CostShop row.</summary>
    public readonly int RefCostShopID;
}
