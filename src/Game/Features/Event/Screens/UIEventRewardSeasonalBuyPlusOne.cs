/*
 * Lists the products of the event's group, one row each. A row joins the shop's product data with
 * the player's purchase count, and from these it chooses between a sold-out button and a buy
 * button. Purchases go through the shop offer, not through a reward request.
 */
using System.Globalization;
using Engine.UI;
using TBL.CostTable;
using TBL.EventReward;
using TBL.RewardTable;
using TBL.Shop;
using UIExtension;
using static Game.UIEventRewardScene;

namespace Game;

/// <summary>An event in which one gets as much again as one buys.</summary>
public sealed partial class UIEventRewardSeasonalBuyPlusOne : UIEventRewardBasePage
{
    private const int Both = 66001026, BoughtOf = 66001018, SoldOut = 66001021;

    [Authored] private ListView _buyPlusOneScrollView = null!;

    private SeasonalBuyPlusOneRewardInfo[] _products = [];

    protected override void _SetRewardInfo(bool resetPos_)
    {
        _products = SeasonalBuyPlusOne.Map_.GetValueOrDefault(Group)?.Products ?? [];
        if (_products.Length > 0) _buyPlusOneScrollView.Show<UIEventRewardItemSlot>(_products.Length, _SetRow, resetPos_);
    }

    private void _SetRow(UIEventRewardItemSlot row_, int index_)
    {
        if (!CostShop.Map_.TryGetValue(_products[index_].RefCostShopID, out var product)) return;
        // The price data holds the whole amount received, bought part and gift together, so each
        // is half of it: 3000 is shown as 1,500 and 1,500.
        var half = (product.GetCostValue / 2).ToString("N0", CultureInfo.InvariantCulture);
        row_.SetData(new RewardPart(RewardKind.Cost, (int)product.GetCostType, product.GetCostValue), RewardItemStateType.None);
        row_.SetItemSlotDescText(TextExtension.GetText(Both, half, half));

        var count = ShopPurchaseManager.GetPurchaseLimitCount(product.PurchaseLimitType, eCashShopCategoryType.CostShop, product.CostShopID);
        // Without a limit type LimitQuantity is ignored: no count is shown and the row can't sell
        // out.
        var isLimited = product.PurchaseLimitType != eShopPurchaseLimitType.None;
        var name = Cost.Map_.TryGetValue(product.GetCostType, out var cost) ? TextExtension.GetText(product.Title, half, half, TextExtension.GetText(cost.Name)) : "";
        row_.SetDescTextes(name, isLimited ? TextExtension.GetText(BoughtOf, count, product.LimitQuantity) : "");
        // The limit is checked before an offer is looked up. With a limit of 2, a count of 2
        // already gives the sold-out text and a button without an action.
        if (isLimited && count >= product.LimitQuantity) row_.SetRewardBtn(TextExtension.GetText(SoldOut), null);
        else if (ShopOffer.Find(eCashShopCategoryType.CostShop, product.CostShopID) is { } offer) row_.SetBuyBtn(offer, () => _Buy(offer, AppsFlyerController.EVENT_1_PLUS_1));
    }
}
