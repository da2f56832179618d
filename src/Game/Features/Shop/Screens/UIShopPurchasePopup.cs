/*
 * Lets the player set a quantity and see its price before an instant purchase. SetInstantPurchase
 * must run first, because IsPack, Chosen and the price all read the goods it stores. A pack hides
 * the counter and uses its own quantity, otherwise the counter holds the choice and redraws the
 * price on each change. OnClick_Confrim closes the popup and leaves the rest to confirmCallback.
 */
using DB;
using Engine.UI;
using TBL.Shop;
using UIExtension;

namespace Game;

/// <summary>Asks how many of something to buy on the spot. Some things come in packs of one size.</summary>
public sealed partial class UIShopPurchasePopup : UIPopup
{
    private const int HowMany = 64900009;

    [Authored] private ItemSlot _item = null!;
    [Authored] private TextGraphic _name = null!;
    [Authored] private TextGraphic _text = null!;
    [Authored] private UICountController _countController = null!;
    [Authored] private Button btnNumberPad = null!;
    [Authored] private UICostButton _price = null!;

    private InstantPurchase _goods = null!;

    /// <summary>Hears how many the player wants.</summary>
    public Action<int>? confirmCallback { get; set; }

    private bool IsPack => _goods.QuantityType == ePurchaseQuantityType.Fixed;

    private int Chosen => IsPack ? _goods.Quantity : _countController.count;

    public void SetInstantPurchase(InstantPurchase goods, int count)
    {
        _goods = goods;
        var item = new t_local_item(goods.GoodsItemID);
        _item.SetItemSloatData(item, IsPack ? goods.Quantity : 0, null);
        _name.Text = TextExtension.GetText(item.GetName());
        _text.Text = TextExtension.GetItemDesc(item.tbl_item);
        (_countController.min, _countController.max, _countController.count) = (1, GetMaxCount(), count);
        _countController.Show(!IsPack);
        _countController.OnChangeCount = _ => ShowPrice();
        btnNumberPad.OnClick.Set(OpenNumberPad);
        // The count was set before the handler was attached, so the first price is drawn
        // explicitly.
        ShowPrice();
    }

    public void OnClick_Confrim()
    {
        if (Host.Current.Pointer.HasClickedOnSince(OpenedTime)) return;
        // Read before closing, so the number passed on can't depend on what OnClose does to the
        // counter.
        var chosen = Chosen;
        OnClose(true);
        confirmCallback?.Invoke(chosen);
    }

    private void OpenNumberPad() => Global.UIManager.OpenUI<UINumberPadPopup>(false)?.SetValueInfo(
        TextExtension.GetText(HowMany), _countController.count, 0, _goods.Quantity, showMaxBtn: true, selectedStatus: false, number =>
        {
            Global.UIManager.CloseUI<UINumberPadPopup>(false);
            // The popup may be gone by the time the number pad answers.
            if (this) _countController.count = number;
        });

    /// <summary>As many as the player can pay, but at least one.</summary>
    private int GetMaxCount()
    {
        // With 2500 in hand at 100 each this gives 25, which a Quantity of 10 cuts to 10; with 50
        // in hand the result is 1. Free goods go up to Quantity. The upper bound is kept at 1 or
        // more because Math.Clamp throws when it lies below the lower one.
        var affordable = _goods.CostValue > 0 ? RecordHost.Player.GetCostType(_goods.CostType) / _goods.CostValue : _goods.Quantity;
        return (int)Math.Clamp(affordable, 1, Math.Max(_goods.Quantity, (short)1));
    }

    /// <summary>
    /// The cast comes before the multiplication, so 200,000 × 20,000 gives 4,000,000,000, which an
    /// int could not hold.
    /// </summary>
    private void ShowPrice() => _price.ShowPrice(_goods.CostType, (long)_goods.CostValue * Chosen);
}
