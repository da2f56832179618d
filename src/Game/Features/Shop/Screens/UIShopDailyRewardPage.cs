/*
 * Shows one package that pays daily and switches its buying and claiming controls by the player's
 * state. SelectTab stores the package and two callbacks, then RefreshPage fills in the fixed parts
 * and hands the player's own record to ShowState, which decides what can be seen and pressed.
 * Claiming and both countdowns are given RefreshPage to call, so the state is read again when it
 * may have changed. CheckMonthlyAmountBuyItem stands apart: it is static and vets a purchase by
 * product alone.
 */
using DB;
using DB.game;
using Engine.UI;
using TBL.Shop;
using UIExtension;

namespace Game;

/// <summary>A package that pays every day: buying it, and taking what is due.</summary>
public sealed partial class UIShopDailyRewardPage : Component
{
    private const int Claim = 110143, StillRunning = 15000015;

    private static readonly TimeTexts s_untilEnd = new(Days: 60000082), s_untilTomorrow = new(Hours: 60000097);

    [Authored] private TextGraphic txtTitle = null!;
    [Authored] private TextGraphic txtDesc = null!;
    [Authored] private Image _picture = null!;
    [Authored] private Countdown txtExpireRemainTime = null!;
    [Authored] private UIShopProductDetailView _rewards = null!;
    [Authored] private ShopPrice btnPurchase = null!;
    [Authored] private Button _purchaseButton = null!;
    [Authored] private Button btnGetReward = null!;
    [Authored] private TextGraphic txtGetReward = null!;
    [Authored] private SceneObject objGetRewardNotify = null!;
    [Authored] private Countdown _untilTomorrow = null!;

    private MonthlyAmountShop? _package;
    private Action<ShopOffer> _buy = null!;

    /// <summary>Told when a package has ended that cannot be bought again.</summary>
    private Action _ended = null!;

    /// <summary>Whether a package may be bought: not while an earlier one still pays.</summary>
    public static bool CheckMonthlyAmountBuyItem(ShopProductData productData)
    {
        if (ShopUtility.GetDailyRewardState(productData.shopId) is eMonthlyAmountState.None or eMonthlyAmountState.AvailablePurchase) return true;
        Global.UIManager.OpenMsgPopup(StillRunning);
        return false;
    }

    /// <summary>
    /// Takes the first row of the group. When there is none, _package becomes null and RefreshPage
    /// leaves the page as it was.
    /// </summary>
    public void SelectTab(int shopSubGroupId, Action<ShopOffer> buy, Action ended)
    {
        (_package, _buy, _ended) = (Array.Find(MonthlyAmountShop.Array_, row => row.ShopSubGroupID == shopSubGroupId), buy, ended);
        RefreshPage();
    }

    public void RefreshPage()
    {
        if (_package is not { } package) return;
        var offer = ShopOffer.Find(eCashShopCategoryType.MonthlyAmountShop, package.MonthlyAmountShopID)!;
        txtTitle.Text = TextExtension.GetText(package.Title);
        txtDesc.Text = TextExtension.GetText(package.SubstanceText);
        _picture.ShowSprite(Global.UIManager.GetIconSprite(package.BGImagePath.Length > 0 ? package.BGImagePath : package.RepresentIconPath, true));
        _rewards.Show(offer);
        btnPurchase.Show(offer, 1, () => _buy(offer));
        btnGetReward.OnClick.Set(() => ShopPurchaseManager.TryMonthlyAmountItem(package, _ => RefreshPage()));
        // The record is looked up on each refresh, and is null when the player holds none for this
        // package.
        ShowState(package, RecordHost.Player.monthly_amount_list.Find(held => held.monthly_amount_shop_id == package.MonthlyAmountShopID));
    }

    private void ShowState(MonthlyAmountShop package, t_monthly_amount? held)
    {
        var state = ShopUtility.GetDailyRewardState(held);
        var (isRunning, isLastDay) = (state != eMonthlyAmountState.AvailablePurchase, state == eMonthlyAmountState.MonthlyAmountExpiresSoon);
        // A held package that is off sale ends here once nothing runs or its last day has come.
        // Without a held record the page stays, with buying disabled. The return matters, because
        // _ended may already have moved the shop elsewhere.
        if (!package.IsOnSale && (!isRunning || isLastDay) && held != null)
        {
            _ended();
            return;
        }
        txtExpireRemainTime.Show(isRunning);
        // One day is added so that the last day counts in full: an expireDate of 10 May 00:00
        // counts down to 11 May 00:00.
        if (isRunning) txtExpireRemainTime.Show(held!.expireDate!.Value.AddDays(1), s_untilEnd, RefreshPage);
        // On the last day the price takes the place of the claim button, but it can't be pressed
        // until the package has stopped running.
        btnPurchase.Show(!isRunning || isLastDay);
        _purchaseButton.Interactable = !isRunning && package.IsOnSale;
        btnGetReward.Show(isRunning && !isLastDay);
        btnGetReward.Interactable = state == eMonthlyAmountState.GetReward;
        txtGetReward.Text = TextExtension.GetText(Claim);
        objGetRewardNotify.Show(state == eMonthlyAmountState.GetReward);
        _untilTomorrow.Show(state == eMonthlyAmountState.AlreadyGetReward);
        // The date part drops the time, so at 14:30 the countdown still aims at the coming
        // midnight.
        if (state == eMonthlyAmountState.AlreadyGetReward) _untilTomorrow.Show(NetworkDevice.Now.Date.AddDays(1), s_untilTomorrow, RefreshPage);
    }
}
