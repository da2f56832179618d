/*
 * Lists the offers of one category and group as pooled cards and can scroll to a product.
 * SelectTab stores the choice and starts at the top, while RefreshPage redraws the same choice
 * without resetting the scroll position. MoveToShopItem searches the cards already drawn, so
 * SelectTab has to come first.
 */
using Engine.UI;
using TBL.Shop;

namespace Game;

/// <summary>The shelf of one tab, whichever sheet its products stand in.</summary>
public sealed partial class UIShopGoodsPage : Component
{
    [Authored] private ScrollView scrollView = null!;
    [Authored] private SceneObject _empty = null!;

    private eCashShopCategoryType _category;
    private int _group;
    private Action<ShopOffer> _buy = null!;

    public void SelectTab(eCashShopCategoryType category, int shopSubGroupId, Action<ShopOffer> buy)
    {
        (_category, _group, _buy) = (category, shopSubGroupId, buy);
        RefreshPage();
        scrollView.VerticalPosition = 1;
    }

    public void RefreshPage()
    {
        // The callback is null until the first SelectTab, and there is no choice to draw before
        // that.
        if (_buy == null) return;
        var offers = ShopUtility.OffersOf(_category, _group).ToArray();
        _empty.Show(offers.Length == 0);
        using var cards = new PooledRows<ShopItemSlot>(scrollView.Content);
        foreach (var offer in offers) cards.Next().SetData(offer, _buy);
    }

    public void MoveToShopItem(int shopId)
    {
        var cards = scrollView.Content.Owner.GetComponentsInChildren<ShopItemSlot>();
        if (cards.FirstOrDefault(card => card.shopProductId == shopId) is not { } card) return;
        Canvas.UpdateAll();
        // Y falls down the list: a first card at -100 and the wanted one at -700 give 600. The
        // next line caps this at the scrollable height and adds it to the present position, so it
        // counts on a list standing at the top.
        var way = scrollView.Content.ToLocal(cards[0].Transform.Position).Y - scrollView.Content.ToLocal(card.Transform.Position).Y;
        scrollView.Content.AnchoredPosition += new System.Numerics.Vector2(0, Math.Min(way, Math.Max(0, scrollView.Content.Height - scrollView.Viewport.Height)));
    }
}
