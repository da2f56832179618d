using System.Globalization;
using Engine.UI;
using TBL.Shop;
using UIExtension;
using UIExtension.Table;

namespace Game;

/// <summary>A product before one pays: what it is, what is in it and with which chance, how often one may have it, and how many.</summary>
public sealed partial class UIShopBuyItemPopup : UIPopup
{
    private const int MostPieces = 30, Stamps = 60002370, VipPoints = 930000104;

    /// <summary>Of what is in it, in units of the screen. More than two rows are scrolled.</summary>
    private const int InARow = 5, OneRow = 160, SeveralRows = 268;

    /// <summary>What the player has of the money that it costs.</summary>
    [Authored] private UIGoods _purse = null!;
    [Authored] private TextGraphic txtItemName = null!;
    [Authored] private Image imgItemIcon = null!;

    /// <summary>A press on the picture tells more, where there is more.</summary>
    [Authored] private Button _picture = null!;
    [Authored] private TextGraphic _count = null!;
    [Authored] private TextGraphic _limit = null!;
    [Authored] private TextGraphic _earns = null!;
    [Authored] private TextGraphic _desc = null!;
    [Authored] private TextGraphic _contents = null!;
    [Authored] private UIShopProductDetailView productDetailView = null!;
    [Authored] private UICountController consumeItemCountSlider = null!;
    [Authored] private Toggle toggleSkipGacha = null!;

    /// <summary>Tells Korean players that a purchase cannot be taken back.</summary>
    [Authored] private SceneObject _isFinal = null!;
    [Authored] private ShopPrice itemBuyCost = null!;

    private ShopProductData productData = null!;

    public Action? confirmCallback { get; set; }

    public void SetData(ShopProductData product)
    {
        productData = product;
        var look = product.Look();
        (txtItemName.Text, txtItemName.Color) = (look.Name, look.Color);
        imgItemIcon.ShowSprite(look.Icon);
        _picture.OnClick.Set(() => look.Explain(_picture.Transform.Position));
        _count.Show(product.Count() > 1);
        _count.Text = "x " + product.Count().ToString("n0", CultureInfo.InvariantCulture);
        _desc.Text = product.Describe();
        _contents.Text = product.Contents();
        _contents.Show(_contents.Text.Length > 0);
        ((Rect)productDetailView.Transform).SetHeight(productDetailView.Show(product) > InARow ? SeveralRows : OneRow);
        _purse.Show(product.costValue > 0);
        _purse.Init(product.useCostType);
        toggleSkipGacha.Show(product.row is GachaShop);
        toggleSkipGacha.SetSilently(PlayerPrefsEx.IsSkipGacha);
        toggleSkipGacha.OnValueChanged.Set(static isOn => PlayerPrefsEx.IsSkipGacha = isOn);
        _isFinal.Show(Global.DataManager.Language == DeviceLanguage.Korean && product.useCostType == eCostType.Cash);
        SetMultiPurchaseSlider(MostPieces);
        SetProductprice(1);
    }

    public void OnClick_Confrim()
    {
        if (Host.Current.Pointer.HasClickedOnSince(OpenedTime)) return;
        var confirm = confirmCallback;
        OnClose(true);
        confirm?.Invoke();
    }

    /// <summary>More may be had again, and as many as the player has chosen stay chosen.</summary>
    protected override void OnNewDay()
    {
        var pieces = productData.purchaseCount;
        SetMultiPurchaseSlider(MostPieces);
        consumeItemCountSlider.count = pieces;
    }

    protected override void OnCloseComplete()
    {
        base.OnCloseComplete();
        Global.UIManager.CloseItemToolTip();
    }

    private void SetProductprice(int pieces)
    {
        productData.purchaseCount = pieces;
        itemBuyCost.Show(productData, pieces, OnClick_Confrim);
        var (stamps, points) = (productData.mileage * pieces, BillingInfo.GetVipPoint(productData.shopCategory, productData.shopId) * pieces);
        _earns.Text = string.Join('\n', new[] { stamps > 0 ? TextExtension.GetText(Stamps, stamps) : "", points > 0 ? TextExtension.GetText(VipPoints, points) : "" }.Where(static line => line.Length > 0));
    }

    private void SetMultiPurchaseSlider(int maxCount)
    {
        var left = ShopPurchaseManager.CountLeft(productData);
        _limit.Show(productData.purchaseLimitType != eShopPurchaseLimitType.None);
        _limit.Text = productData.purchaseLimitType.GetTextShopPurchaseLimit(left, productData.limitQuantity);
        (consumeItemCountSlider.min, consumeItemCountSlider.max, consumeItemCountSlider.count) = (1, Math.Clamp(left, 1, maxCount), 1);
        consumeItemCountSlider.Show(productData.IsMultiPurchase && left > 1);
        consumeItemCountSlider.OnChangeCount = SetProductprice;
    }
}
