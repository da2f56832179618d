/*
 * Shows the daily rewards of a monthly package and a button that opens its place in the shop. The
 * event's group leads to a row, and that row's MonthlyAmountShopID to the package; if either is
 * missing, the page is left as it was.
 */
using DB;
using Engine.UI;
using TBL.EventReward;
using TBL.RewardTable;
using TBL.Shop;

namespace Game;

/// <summary>Shows what a package of the shop pays every day, and leads there.</summary>
public sealed partial class UIEventRewardDefaultMonthlyAmountPackage : UIEventRewardBasePage
{
    [Authored] private RewardItemSlot[] _rewardItemSlotArray = [];
    [Authored] private Button _shopBtn = null!;

    protected override void _SetRewardInfo(bool resetPos_)
    {
        if (DefaultMonthlyAmountPackage.Map_.GetValueOrDefault(Group) is not { } row || !MonthlyAmountShop.Map_.TryGetValue(row.MonthlyAmountShopID, out var package)) return;
        // Costs come first, then items. Zip pairs by position and stops at the shorter array, so
        // three types with two values give two parts.
        RewardPart[] parts =
        [
            .. package.DailyRewardCostType.Zip(package.DailyRewardCostValue, static (type, value) => new RewardPart(RewardKind.Cost, (int)type, value)),
            .. package.DailyRewardItemID.Zip(package.DailyRewardItemQuantity, static (id, count) => new RewardPart(RewardKind.Item, id, count)),
        ];
        _rewardItemSlotArray.Show(parts);
        // A plus stands behind all but the last.
        foreach (var (index, slot) in _rewardItemSlotArray.Index()) slot.SetActivehighlightEffect(index < parts.Length - 1);
        _shopBtn.OnClick.Set(() => Global.UIManager.GetOrOpenUIScene<UIShopScene>()?.SelectShopMenu(eCashShopCategoryType.MonthlyAmountShop, package.ShopSubGroupID));
    }
}
