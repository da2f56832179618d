namespace TBL.EventReward;

/// <summary>A product of such an event.</summary>
[Sheet]
public sealed partial class SeasonalBuyPlusOneRewardInfo
{
    [Key] public readonly int SeasonalBuyPlusOneInfoID;
    public readonly int SeasonalBuyPlusOneGroupID; // group of the row (equals RefSeasonalBuyPlusOneGroupID of its event)
    public readonly int RefCostShopID; // the product offered: the CostShopID of a TBL.Shop.CostShop row
}
