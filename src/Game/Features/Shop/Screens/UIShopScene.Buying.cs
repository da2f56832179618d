/*
 * Leads other screens to the right page and carries a purchase from a page to its result. The
 * Select methods turn a currency or product into a category and group for the tab code.
 * TryPurchaseItem is the callback the pages receive: it wraps the offer in ShopProductData for
 * ShopPurchaseManager, with SuccessBuyItem to be called on success. That redraws the shop and, for
 * a draw, opens a result screen, which gets RetryPurchaseItem for drawing again.
 */
using BuyReply = MultiGame.ServerPrx.TwowayResponseObject_ItemShopBuyItem__;
using TBL.Shop;

namespace Game;

// What other screens lead to, and what is bought.
public sealed partial class UIShopScene
{
    /// <summary>Whether a page sells a currency, or sells things for nothing else.</summary>
    public static bool Deals(eCostType costType) => costType is eCostType.Gold or eCostType.BonusCash or eCostType.Cash or eCostType.HonorPoint or eCostType.ShopMileage;

    /// <summary>Opens the page on which a currency is sold.</summary>
    public void SelectGoods(eCostType costType)
    {
        // These three share one category, so the group has to be found as well. The other two have
        // a category of their own, and any further cost type changes nothing.
        if (costType is eCostType.Gold or eCostType.BonusCash or eCostType.Cash) SelectShopMenu(eCashShopCategoryType.CostShop, CostShop.FindShopSubGroupId(costType));
        else if (costType == eCostType.HonorPoint) SelectCategory(eCashShopCategoryType.HonorPointShop);
        else if (costType == eCostType.ShopMileage) SelectCategory(eCashShopCategoryType.MileageShop);
    }

    /// <summary>Opens the page of a product and scrolls there.</summary>
    public void SelectShopItem(eCashShopCategoryType shopCategoryType_, int id_)
    {
        // An unknown product gives -1, for which SelectShopMenu falls back to the first group.
        SelectShopMenu(shopCategoryType_, ShopOffer.Find(shopCategoryType_, id_)?.shopSubGroupId ?? -1);
        if (!IsMonthly) _goodsPage.MoveToShopItem(id_);
    }

    /// <summary>Whether the page in front sells this currency.</summary>
    public bool IsSelectedCostCategory(eCostType costType) =>
        selectCategory == eCashShopCategoryType.CostShop && _selectedGroup == CostShop.FindShopSubGroupId(costType);

    /// <summary>Buys without asking again.</summary>
    public void RetryPurchaseItem(ShopProductData productData) => ShopPurchaseManager.TryItemShopBuy(productData, false);

    private void TryPurchaseItem(ShopOffer offer)
    {
        var product = new ShopProductData { successCalblack = SuccessBuyItem };
        product.InitData(offer.shopCategory, offer.row!);
        // Only daily packages need this check, which refuses a second purchase while the first
        // still pays. It has to be set before the product is handed over.
        if (product.shopCategory == eCashShopCategoryType.MonthlyAmountShop) product.checkItemBuyCallback = UIShopDailyRewardPage.CheckMonthlyAmountBuyItem;
        ShopPurchaseManager.TryItemShopBuy(product, true);
    }

    private void SuccessBuyItem(BuyReply reply, ShopProductData product)
    {
        RefreshPage();
        UpdateMarks();
        // Only an idle keeper is asked, so a reaction under way is not replaced, and a disabled
        // keeper, whose state is None, stays as he is.
        if (_keeper.actorState == ShopUISlot.ShopActorState.Idle) _keeper.actorState = ShopUISlot.ShopActorState.Congrats;
        if (product.shopCategory != eCashShopCategoryType.GachaShop) return;
        // Guardian draws have a result scene of their own; all other draws go on to
        // UIShopGachaResultPage below.
        if (product.row is GachaShop { GachaShopSubType: eGachaShopSubType.Guardian } basket)
        {
            if (Global.UIManager.GetOrOpenUIScene<UIGuardianGachaResultScene>() is not { } guardians) return;
            guardians.onRetryGuardianGachaCallback = RetryPurchaseItem;
            guardians.Initialize(product, basket, reply.shopGuardianGachaInfo);
            return;
        }
        if (Global.UIManager.GetOrOpenUIScene<UIShopGachaResultPage>() is not { } result) return;
        result.repurchaseCallback = RetryPurchaseItem;
        result.Initialize(product, reply.out_reward_info, reply.shopGuardianGachaInfo);
    }
}
