using DB;
using TBL.Shop;

namespace Game;

// What is bought on the spot, without a way to the shop.
public static partial class ShopPurchaseManager
{
    private const int NoRoom = 5100091;

    /// <summary>Asks how many, and buys them.</summary>
    /// <param name="count">How many to begin with.</param>
    /// <param name="buyCallBack">Hears how many were bought.</param>
    public static void InstantPurchase(int instantPurchaseID, int count, Action<int>? buyCallBack)
    {
        if (!TBL.Shop.InstantPurchase.Map_.TryGetValue(instantPurchaseID, out var goods) || goods.UIType != ePurchaseUIType.Popup) return;
        if (Global.UIManager.OpenUI<UIShopPurchasePopup>(false) is not { } popup) return;
        popup.SetInstantPurchase(goods, count);
        popup.confirmCallback = chosen =>
        {
            if (RecordHost.Player.CheckStorageIsFull(goods.GoodsItemID, chosen)) Global.UIManager.OpenMsgPopup(NoRoom);
            else if (ShopUtility.CanPay(goods.CostType, (long)goods.CostValue * chosen)) TryInstantPurchase(instantPurchaseID, chosen, buyCallBack);
        };
    }

    /// <summary>Buys without a question.</summary>
    public static void TryInstantPurchase(int instantPurchaseID, int count, Action<int>? buyCallBack = null)
    {
        if (instantPurchaseID > 0 && count > 0)
            Requests.Ask(server => server.ShopInstantPurchase(instantPurchaseID, (short)count), _ => buyCallBack?.Invoke(count)).LeaveRunning();
    }
}
