using Engine.UI;
using TBL.Trade;

namespace Game;

/// <summary>What others offer: first everything of a kind with its lowest price, then the offers of one thing.</summary>
public sealed partial class UITradeScene_Purchase : UIComponent
{
    [Authored] private TradeChoices _choices = null!;
    [Authored] private UITradeScene_FilterPopup _searchFilterPopup = null!;
    [Authored] private UITradeScene_PurchaseConfirmPopup _purchaseConfirmPopup = null!;
    [Authored] private UITradeScene_PurchaseSuccessPopup _purchaseSuccessPopup = null!;

    private static TradeSearch Search => InPlay.Of<TradeSearch>();

    /// <summary>Begins at the first tab. Who looks for what stays as it was.</summary>
    public void Init()
    {
        _choices.Close();
        _searchFilterPopup.Hide();
        _purchaseConfirmPopup.Dismiss();
        _purchaseSuccessPopup.Dismiss();
        if (MainCategory.Array_.Length == 0) return;
        InitTab();
        ShowSearch();
        ShowItemList();
    }

    /// <summary>Closes the list or the window that is open here.</summary>
    /// <returns>True when there was none.</returns>
    public bool OnBackButton()
    {
        if (_choices.IsOpen) _choices.Close();
        else if (_searchFilterPopup.Owner.ActiveSelf) _searchFilterPopup.Hide();
        else return !_purchaseConfirmPopup.Dismiss() && !_purchaseSuccessPopup.Dismiss();
        return false;
    }

    protected override void OnCreated()
    {
        BindSearch();
        BindOffers();
    }

    protected override void OnDisabled()
    {
        _choices.Close();
        TradeDetails.Close();
    }
}
