/*
 * Fills one shop entry from a purchase: name, picture and description come from the item sold, and
 * a press on the price hands the same purchase to the caller's buyAction.
 */
using Engine.UI;
using TBL.Shop;
using UIExtension;

namespace Game;

/// <summary>A potion with its price. The picture tells more of it.</summary>
public sealed partial class PotionShopSlot : Component
{
    [Authored] private TextGraphic textItemName = null!;
    [Authored] private Image _icon = null!;
    [Authored] private TextGraphic _text = null!;
    [Authored] private UICostButton _price = null!;

    public void Set(InstantPurchase purchase, Action<InstantPurchase> buyAction)
    {
        var isPack = purchase.QuantityType == ePurchaseQuantityType.Fixed;
        var item = new t_local_item(purchase.GoodsItemID);
        textItemName.Text = TextExtension.GetText(item.GetName());
        _icon.ShowSprite(Global.UIManager.GetIconSprite(item.GetIconName(), pooling: true));
        _text.Text = TextExtension.GetItemDesc(item.tbl_item);
        // Only a fixed quantity multiplies the price: 50 for each of 10 shows 500, otherwise 50.
        // The cast comes first so that the product is reckoned as a long.
        _price.ShowPrice(purchase.CostType, (long)purchase.CostValue * (isPack ? purchase.Quantity : 1));
        _price.onClickCallBack = _ => buyAction(purchase);
    }
}
