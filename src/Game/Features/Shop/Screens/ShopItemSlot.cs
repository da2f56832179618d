/*
 * Draws one shop offer: name, picture, count, stamps, discount, price and how many may still be
 * bought. SetData stores the offer and fills the slot, leaving badges and limit to two methods
 * that read the stored offer. ShowLimit is also handed to the countdown, so the limit can be drawn
 * again without another SetData.
 */
using System.Globalization;
using Engine.UI;
using TBL.Shop;
using UIExtension;
using UIExtension.Table;

namespace Game;

/// <summary>A product on its shelf.</summary>
public sealed partial class ShopItemSlot : Component
{
    private const int Stamps = 60002370;

    private static readonly TimeTexts s_untilReset = new(Days: 60000099, Hours: 60000098);

    [Authored] private TextGraphic txtItemName = null!;
    [Authored] private Image itemIcon = null!;
    [Authored] private TextGraphic txtCount = null!;
    [Authored] private SceneObject _badge = null!;
    [Authored] private TextGraphic _badgeText = null!;
    [Authored] private SceneObject _new = null!;
    [Authored] private TextGraphic txtPurchaseLimit = null!;
    [Authored] private TextGraphic txtMileageValue = null!;
    [Authored] private Countdown txtLimitResetRmainTime = null!;
    [Authored] private SceneObject objFreeNotifyDot = null!;
    [Authored] private ShopPrice itemBuyCost = null!;
    [Authored] private Button _card = null!;

    /// <summary>
    /// Set by SetData, which must run before shopProductId is read.
    /// </summary>
    private ShopOffer _offer = null!;

    public int shopProductId => _offer.shopId;

    /// <param name="buy">Hears of the product when the player wants it, or wants to know more.</param>
    public void SetData(ShopOffer offer, Action<ShopOffer> buy)
    {
        _offer = offer;
        var look = offer.Look();
        (txtItemName.Text, txtItemName.Color) = (look.Name, look.Color);
        itemIcon.ShowSprite(look.Icon);
        txtCount.Show(offer.Count() > 1);
        txtCount.Text = "x " + offer.Count().ToString("n0", CultureInfo.InvariantCulture);
        txtMileageValue.Show(offer.mileage > 0);
        txtMileageValue.Text = TextExtension.GetText(Stamps, offer.mileage);
        ShowBadges();
        ShowLimit();
        // Asks about this one product, by category, group and id.
        objFreeNotifyDot.Show(GameNotificationManager.ShowShopNotification(offer.shopCategory, offer.shopSubGroupId, offer.shopId));
        // Priced for one piece. The price button and the card below lead to the same callback.
        itemBuyCost.Show(offer, 1, () => buy(offer));
        _card.OnClick.Set(() => buy(offer));
    }

    private void ShowBadges()
    {
        // discountValue is the reduced price, not the amount taken off: 750 against 1000 gives 100
        // - 75, so "-25%". A cut that rounds to 0, such as 996 against 1000, shows no badge.
        var saved = _offer.discountValue > 0 ? 100 - (int)MathF.Round(100f * _offer.discountValue / _offer.useCostValue) : 0;
        _badge.Show(saved > 0);
        _badgeText.Text = $"-{saved}%";
        _new.Show(_offer.IsNew);
    }

    private void ShowLimit()
    {
        var (limit, quantity) = (_offer.purchaseLimitType, _offer.limitQuantity);
        var left = ShopPurchaseManager.CountLeft(_offer);
        txtPurchaseLimit.Show(limit != eShopPurchaseLimitType.None);
        txtPurchaseLimit.Text = limit.GetTextShopPurchaseLimit(left, quantity);
        // With none left the price button is disabled, but the card can still be pressed.
        itemBuyCost.SetOffered(left > 0);
        // Hidden first, because a limit without a period never resets and needs no countdown. With
        // a period, its end is counted down to and ShowLimit is passed along to work out what is
        // left anew.
        txtLimitResetRmainTime.Show(false);
        if (limit.PeriodAt(NetworkDevice.Now) is var (_, end)) txtLimitResetRmainTime.Show(end, s_untilReset, ShowLimit);
    }
}
