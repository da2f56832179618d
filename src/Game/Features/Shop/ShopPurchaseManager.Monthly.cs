/*
 * Pays out the daily share of a monthly package. The player's own list decides whether he holds
 * it, whether it still runs and whether today's share is taken; only then is the server asked, and
 * its answer refreshes the shop's notification, tells the caller and shows the reward.
 */
using DB;
using TBL.Shop;

namespace Game;

// What a package pays every day.
public static partial class ShopPurchaseManager
{
    private const int AlreadyClaimed = 15000000, NotOwned = 15000005, RunOut = 15000010;

    /// <param name="successCallback">Hears of the package once today's share is there.</param>
    public static void TryMonthlyAmountItem(MonthlyAmountShop? tblMonthlyAmountShop, Action<int> successCallback)
    {
        if (tblMonthlyAmountShop is not { } package || !IsStaffed()) return;
        var (held, today) = (RecordHost.Player.monthly_amount_list.Find(held => held.monthly_amount_shop_id == package.MonthlyAmountShopID), NetworkDevice.Now.Date);
        // Expiry is asked before today's claim, so a package that has run out is reported as such
        // even if it paid today. Only dates are compared: a share taken at 23:59 does not bar one
        // at 00:01.
        if (held == null) Global.UIManager.OpenMsgPopup(NotOwned);
        else if (held.IsExpired(today)) Global.UIManager.OpenMsgPopup(RunOut);
        else if (held.last_provide_date.Date == today) Global.UIManager.OpenMsgPopup(AlreadyClaimed);
        else RequestMonthlyAmountItem(package, successCallback).LeaveRunning();
    }

    private static Task RequestMonthlyAmountItem(MonthlyAmountShop package, Action<int> successCallback) => Requests.Ask(
        server => server.RequestMonthlyAmountItem(package.MonthlyAmountShopID),
        _ =>
        {
            GameNotificationManager.UpdateShopNotification();
            successCallback.SafeDispatch(package.MonthlyAmountShopID);
            ShowShopRewardPopup(package.shopRewards, 1);
        });
}
