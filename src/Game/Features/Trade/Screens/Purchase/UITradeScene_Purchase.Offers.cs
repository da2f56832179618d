/*
 * Shows the offers of one item or one guardian group in pages. The public methods turn an id into
 * a Thing, and ShowOffers remembers it with its page, prepares the view and starts
 * ShowOffersAsync, which fetches the page, filters it and sets the page buttons. Turn goes through
 * ShowOffers again for another page or a reload. BindOffers has to run once before the buttons
 * work.
 */
using Engine.UI;
using TBL.ItemTable;

namespace Game;

// The offers of one thing, page by page.
public sealed partial class UITradeScene_Purchase
{
    private const int _tradeListCountPerPage = 100;

    [Authored] private SceneObject _tradeList_Obj = null!;
    [Authored] private ListView _tradeList = null!;
    [Authored] private SceneObject _emptyTradeListMessage_Obj = null!;
    [Authored] private Button _gotoItemList_Btn = null!;
    [Authored] private TradeRefresh _refreshTradeList_Btn = null!;
    [Authored] private Button _showTradeListPrevPage = null!;
    [Authored] private Button _showTradeListNextPage = null!;
    [Authored] private TextGraphic _tradeListPage_Text = null!;

    private List<TradeGoods> _offers = [];

    /// <summary>What the offers in sight are of; none while everything of a tab is listed.</summary>
    private Thing? _shown;
    private int _tradeListPage;

    public void ShowTradeItemList(int itemId, int page, bool resetPos)
    {
        // An id that is not in the table changes nothing in the view.
        if (Item.Map_.TryGetValue(itemId, out var row)) ShowOffers(new Thing(row, 0, row.InventoryType, row.Name), page, resetPos);
    }

    public void ShowTradeGuardianList(int guardianGroupId, int page, bool resetPos)
    {
        // The first tradeable guardian of the group lends its name and kind to the heading and the
        // tab, whichever member was pressed.
        if (Array.Find(TBL.Guardian.Guardian.Array_, row => row.GroupID == guardianGroupId && row.Tradeable) is { } row) ShowOffers(new Thing(null, guardianGroupId, row.InvenType, row.Name), page, resetPos);
    }

    private void BindOffers()
    {
        _refreshItemList_Btn.OnClick.Set(ShowItemList);
        // Zero pages means the same page again, with the old rows and the scroll position kept
        // until the answer comes.
        _refreshTradeList_Btn.OnClick.Set(() => Turn(0, false));
        _gotoItemList_Btn.OnClick.Set(ShowItemList);
        _showTradeListPrevPage.OnClick.Set(() => Turn(-1, true));
        _showTradeListNextPage.OnClick.Set(() => Turn(1, true));
    }

    private void Turn(int pages, bool resetPos)
    {
        if (_shown is { } thing) ShowOffers(thing, Math.Max(0, _tradeListPage + pages), resetPos);
    }

    private void ShowOffers(Thing thing, int page, bool resetPos)
    {
        TradeDetails.Close();
        (_shown, _tradeListPage) = (thing, page);
        // Needs the new _shown, as does the heading after it.
        UpdateMainTab();
        ShowHeading();
        _itemList_Obj.Show(false);
        _tradeList_Obj.Show(true);
        _tradeListPage_Text.Text = (page + 1).ToString();
        if (resetPos) ListOffers([], true);
        _emptyTradeListMessage_Obj.Show(false);
        ShowOffersAsync(thing, page, resetPos).LeaveRunning();
    }

    private async Task ShowOffersAsync(Thing thing, int page, bool resetPos)
    {
        // The number comes from the counter that the price list uses too, so going back there also
        // drops this answer.
        var load = ++_loads;
        // Page 2 starts at offer 200, as pages count from 0.
        var found = await Find(thing, page * _tradeListCountPerPage, quiet: !resetPos);
        if (!this || load != _loads) return;
        // The search is applied only after the page was fetched, so a page may show fewer than 100
        // offers, or none.
        ListOffers(found.FindAll(Search.Shows), resetPos);
        _emptyTradeListMessage_Obj.Show(_offers.Count == 0);
        _showTradeListPrevPage.Interactable = page > 0;
        // Counts what was fetched, not what passed the filter: 100 fetched and 3 shown still
        // leaves a next page. A last page of exactly 100 leads on to an empty one.
        _showTradeListNextPage.Interactable = found.Count == _tradeListCountPerPage;
        _refreshTradeList_Btn.Wait();
    }

    /// <summary>
    /// A Thing without an item is a guardian group and lands in the null case. Items that are
    /// neither equipment nor consumables give an empty list without a request.
    /// </summary>
    private static async Task<List<TradeGoods>> Find(Thing thing, int from, bool quiet) => thing.Item?.ItemGroupType switch
    {
        null => (await ItemTradeManager.GetTradeGuardians(thing.GuardianGroup, from, _tradeListCountPerPage, quiet)).ConvertAll(TradeGoods.Of),
        eItemGroupType.Equipment => (await ItemTradeManager.GetTradeEquipmentItems(thing.Item.ID, from, _tradeListCountPerPage, Search.Bounds, quiet)).ConvertAll(TradeGoods.Of),
        eItemGroupType.Consume => (await ItemTradeManager.GetTradeConsumeItems(thing.Item.ID, from, _tradeListCountPerPage, 1, short.MaxValue, quiet)).ConvertAll(TradeGoods.Of),
        _ => [],
    };

    private void ListOffers(List<TradeGoods> offers, bool fromTop)
    {
        // Set first, because the rows look up their offer in _offers by index.
        _offers = offers;
        _tradeList.Show<TradeOfferRow>(offers.Count, (row, index) => row.Fill(_offers[index], TryBuy), fromTop);
    }

    private void TryBuy(TradeGoods offer)
    {
        TradeDetails.Close();
        // Only the means to pay are tested here; the popup tests the seller, the room and the
        // price once more before it buys.
        if (!ShopUtility.CanPay(ItemTradeManager.GetCostType(), offer.Cost)) return;
        // Reloads the page whether or not something was bought, as the argument is ignored.
        _purchaseConfirmPopup.OnHide = _ => Turn(0, false);
        _purchaseConfirmPopup.Show(offer);
    }

    /// <param name="Item">None for a group of guardians.</param>
    private readonly record struct Thing(Item? Item, int GuardianGroup, eInvenItemType Kind, int Name);
}
