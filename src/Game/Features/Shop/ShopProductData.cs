using BuyReply = MultiGame.ServerPrx.TwowayResponseObject_ItemShopBuyItem__;
using TBL.Shop;

namespace Game;

/// <summary>A product that the player looks at or buys, and what its screen has to do with that.</summary>
public sealed class ShopProductData : ShopOffer
{
    /// <summary>How many pieces to buy.</summary>
    public int purchaseCount { get; set; } = 1;

    /// <summary>Hears of the window that asks, once it shows the product.</summary>
    public Action<UIShopBuyItemPopup>? showPopupCallback { get; set; }

    /// <summary>Hears the answer once the product is bought.</summary>
    public Action<BuyReply, ShopProductData>? successCalblack { get; set; }

    /// <summary>Refuses in words of its own.</summary>
    public Func<ShopProductData, bool>? checkItemBuyCallback { get; set; }
}
