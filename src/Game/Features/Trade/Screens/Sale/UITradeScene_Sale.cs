using Engine.UI;

namespace Game;

/// <summary>What the character could sell, and what it offers.</summary>
public sealed partial class UITradeScene_Sale : UIComponent
{
    [Authored] private UITradeScene_RegistPopup _saleRegistPopup = null!;
    [Authored] private UITradeScene_RegistCancelPopup _registCancelPopup = null!;
    [Authored] private UITradeScene_SaleCalcPopup _saleCalcPopup = null!;
    [Authored] private UITradeScene_SaleCalcAllPopup _saleCalcAllPopup = null!;

    private TradeWindow[] Windows => [_saleRegistPopup, _registCancelPopup, _saleCalcPopup, _saleCalcAllPopup];

    public void Init()
    {
        foreach (var window in Windows) window.Dismiss();
        InitInvenTabs();
        RefreshItemList(true);
    }

    /// <summary>Closes the window that is open here.</summary>
    /// <returns>True when there was none.</returns>
    public bool OnBackButton()
    {
        foreach (var window in Windows)
            if (window.Dismiss()) return false;
        return true;
    }

    protected override void OnCreated()
    {
        BindBag();
        BindListings();
        foreach (var window in Windows) window.OnHide = _ => Refresh(false);
    }

    protected override void OnDisabled() => TradeDetails.Close();

    /// <summary>Shows bag and offers as they are now.</summary>
    public void Refresh(bool resetPos)
    {
        RefreshInventory(resetPos);
        RefreshItemList(resetPos);
    }
}
