using System.Globalization;
using Engine.UI;
using TBL.Shop;
using UIExtension;

namespace Game;

/// <summary>The button that buys: the price, what it was before, or that it is free.</summary>
public sealed partial class ShopPrice : Component
{
    private const int Free = 930000102;

    [Authored] private UICostButton _price = null!;
    [Authored] private TextGraphic _old = null!;

    /// <summary>Whatever is used up looks so until there is more.</summary>
    public void SetOffered(bool isLeft)
    {
        if (Owner.GetComponent<Button>() is { } button) button.Interactable = isLeft;
    }

    public void Show(ShopOffer offer, int pieces, Action buy)
    {
        var isFree = offer.costValue == 0;
        _price.ActiveCostImage(!isFree);
        _price.ShowPrice(offer.useCostType, (long)offer.costValue * pieces);
        if (isFree) _price.SetCostValueText(TextExtension.GetText(Free));
        _old.Show(offer.discountValue > 0);
        _old.Text = ((long)offer.useCostValue * pieces).ToString("n0", CultureInfo.InvariantCulture);
        _price.onClickCallBack = _ => buy();
    }
}
