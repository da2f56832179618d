/*
 * Fills a shelf with a card for each shop offer that leads to an instant purchase; a press on a
 * card buys one, and the goods received are then shown in a reward popup.
 */
using TBL.NPCShop;
using TBL.Shop;

namespace Game;

/// <summary>Sells what one drinks.</summary>
public sealed partial class UIPotionShopWidget : UIScene
{
    private const int Bought = 64900002;

    [Authored] private Transform _shelf = null!;
    [Authored] private PotionShopSlot resPotionShopSlot = null!;

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        using var cards = new PooledRows<PotionShopSlot>(_shelf, resPotionShopSlot);
        // An offer whose purchase ID is not in the table gets no card.
        foreach (var offer in etcShop.Array_)
            if (InstantPurchase.Map_.TryGetValue(offer.InstantPurchaseID, out var purchase)) cards.Next().Set(purchase, OnPotionBuy);
    }

    private static void OnPotionBuy(InstantPurchase purchase) => ShopPurchaseManager.InstantPurchase(purchase.ID, 1, count =>
    {
        if (Global.UIManager.OpenUI<UICommonRewardPopup>(false) is not { } popup) return;
        var bought = new ShopRewardInfo();
        // The count comes from the purchase's callback, not from the 1 asked for.
        bought.AddItem(purchase.GoodsItemID, count);
        popup.InitRewardList(bought, 1);
        popup.SetTitle(Bought);
    });
}
