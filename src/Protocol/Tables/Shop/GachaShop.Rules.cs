/*
 * Lists what a gacha can draw, with the number of draws beside it, and keeps that list until
 * ClearRewardInfos drops it.
 */
namespace TBL.Shop;

public sealed partial class GachaShop : IShopProduct
{
    private ShopRewardInfo? _shopRewards;

    public ShopRewardInfo shopRewards => _shopRewards ??= CreateRewardInfos();

    public void ClearRewardInfos() => _shopRewards = null;

    private ShopRewardInfo CreateRewardInfos()
    {
        var rewards = new ShopRewardInfo
        {
            IsRandomGacha = true,
            gachaItemGetCount = GeneralGachaCount,
            gachaGuardianGetCount = (int)GuardianGachaType,
        };
        // A group that GuardianGacha does not hold leaves the guardian list empty instead of
        // throwing.
        if (GachaShopSubType == eGachaShopSubType.Guardian && GuardianGacha.Map_.TryGetValue(GatchaRandomGroup, out var gacha))
        {
            foreach (var (guardian, _) in gacha.guardianRandomInfoList) rewards.AddGuardian(guardian.ID, 1);
        }
        if (GachaShopSubType == eGachaShopSubType.MakeMaterial)
        {
            // Rows are keyed by ID, not by group, so the whole sheet is scanned.
            foreach (var row in GeneralGacha.Array_)
            {
                if (row.GachaRandomGroup == GatchaRandomGroup) rewards.AddItem(row.ItemID, row.ItemCount);
            }
        }
        return rewards;
    }
}
