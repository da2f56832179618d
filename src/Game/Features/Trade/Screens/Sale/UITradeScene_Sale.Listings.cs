/*
 * Shows the character's offers and handles the buttons on them. RefreshItemList draws rows, count
 * and the button that collects all from ItemTradeManager.TradeList. The buttons of a row lead to
 * OnClick_Listing, where the status decides between the question before cancelling, the window
 * that collects a sale, and the direct return of an expired offer. The windows refresh the page
 * when they hide, while a return does so through OnReturned.
 */
using System.Globalization;
using DB.trade;
using Engine.UI;

namespace Game;

// What the character offers, and what is to be done with it.
public sealed partial class UITradeScene_Sale
{
    private const int NoRoomForExpired = 131022, NoRoomForCancelled = 131027;

    [Authored] private ListView _itemListScroll_LoopList = null!;
    [Authored] private SceneObject _emptyListMessage_Obj = null!;
    [Authored] private TextGraphic _registCount_Text = null!;
    [Authored] private Button _refresn_Btn = null!;
    [Authored] private Button _allCalculate_Btn = null!;

    /// <summary>Shows the offers as they are now. A sale that ends meanwhile is seen at the next refresh.</summary>
    public void RefreshItemList(bool resetPos)
    {
        var listings = ItemTradeManager.TradeList;
        _itemListScroll_LoopList.Show<TradeListingRow>(listings.Count, (row, index) => row.Fill(ItemTradeManager.TradeList[index], OnClick_Listing), resetPos);
        _emptyListMessage_Obj.Show(listings.Count == 0);
        _registCount_Text.Text = string.Create(CultureInfo.InvariantCulture, $"<color=gold>{listings.Count:n0}</color>/{ItemTradeManager.GetMaxRegistCount():n0}");
        _allCalculate_Btn.Interactable = listings.Exists(static listing => listing.Status == eTradeStatus.SoldOut);
    }

    private void BindListings()
    {
        _refresn_Btn.OnClick.Set(() => Refresh(true));
        _allCalculate_Btn.OnClick.Set(OnClick_AllCalculate);
    }

    private void OnClick_Listing(ItemTradeInfo listing)
    {
        TradeDetails.Close();
        // A row does not say which of its buttons was pressed, so the status is read here once
        // more.
        switch (listing.Status)
        {
            case eTradeStatus.Sale:
                // Room is checked before the question is asked, since a cancelled offer comes back
                // to the character.
                if (CheckInventory(listing, NoRoomForCancelled)) _registCancelPopup.Show(listing.Goods);
                break;
            case eTradeStatus.SoldOut: _saleCalcPopup.Show(listing.Goods); break;
            case eTradeStatus.SaleExpire:
                // An expired offer is returned without a question, and the page is refreshed just
                // when that succeeded.
                if (CheckInventory(listing, NoRoomForExpired)) ItemTradeManager.ReturnTradeExpire(listing.TradeUid, listing.Goods.Type, OnReturned).LeaveRunning();
                break;
        }
    }

    private void OnReturned(bool isSuccess)
    {
        if (isSuccess && this) Refresh(false);
    }

    private void OnClick_AllCalculate()
    {
        TradeDetails.Close();
        var sold = ItemTradeManager.TradeList.FindAll(static listing => listing.Status == eTradeStatus.SoldOut);
        // The window gets the goods alone, in a list of its own; if nothing is sold, it does not
        // open.
        if (sold.Count > 0) _saleCalcAllPopup.Show(sold.ConvertAll(static listing => listing.Goods));
    }

    /// <summary>Tells that what comes back has no room.</summary>
    private static bool CheckInventory(ItemTradeInfo listing, int noRoom)
    {
        if (TradeRoom.Has(listing.Goods)) return true;
        Global.UIManager.OpenMsgPopup(noRoom);
        return false;
    }
}
