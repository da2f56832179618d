/*
 * Ties the header, two tab pages and three popups of the exchange office together and holds the
 * wallet's state for them. Opening prepares the pages, chooses the first tab and asks for the
 * wallet; the answer ends in ShowPage, which draws header and open page again. A line on a page
 * opens its popup through this scene, and the chosen count comes back as a request. In each frame
 * the scene also follows the exchange that the open page has picked.
 */
using Engine.UI;
using TBL.TokenExchange;
using UIExtension;

namespace Game;

/// <summary>The exchange office: goods become tokens in a wallet, and tokens goods.</summary>
public sealed partial class UIExchangeScene : UIScene
{
    private const int NotConnected = 102150, PasswordStaysHere = 11210210;

    [Authored] private Button _walletConnectBtn = null!;
    [Authored] private TextGraphic _walletAddressText = null!;
    [Authored] private Image _telmiIcon = null!;
    [Authored] private TextGraphic _telmiWalletBalanceText = null!;
    [Authored] private Image _pruvoIcon = null!;
    [Authored] private TextGraphic _pruvoWalletBalanceText = null!;
    [Authored] private Toggle _costToTokenTab = null!;
    [Authored] private Toggle _tokenToCostTab = null!;
    [Authored] private UIExchangeScene_CostToToken _costToToken = null!;
    [Authored] private UIExchangeScene_TokenToCost _tokenToCost = null!;
    [Authored] private UIExchangeScene_ConnectPopup _connectPopup = null!;
    [Authored] private UIExchangeScene_CostToTokenPopup _costToTokenPopup = null!;
    [Authored] private UIExchangeScene_TokenToCostPopup _tokenToCostPopup = null!;

    /// <summary>
    /// Zero until the wallet has answered, and again when it answers with an error.
    /// </summary>
    private TokenAmount _telmiWalletBalance, _pruvoWalletBalance;

    public bool IsConnected { get; private set; }

    public string WalletAddress { get; private set; } = "";

    /// <summary>
    /// Any token but PRUVO is answered with the TELMI balance.
    /// </summary>
    internal TokenAmount BalanceOf(eTokenUIType token) => token == eTokenUIType.PRUVO ? _pruvoWalletBalance : _telmiWalletBalance;

    /// <summary>Closes the window that is open, and without one the office.</summary>
    public void OnBackButton()
    {
        // One press closes one window at most.
        if (_connectPopup.Owner.Active) _connectPopup.Close();
        else if (_costToTokenPopup.Owner.Active) _costToTokenPopup.Close();
        else if (_tokenToCostPopup.Owner.Active) _tokenToCostPopup.Close();
        else Global.UIManager.CloseScene(true, true);
    }

    public void ShowCostToTokenPopup(ExchangeToToken row) => _costToTokenPopup.Show(row, count => RequestCostToToken(row.InputType, count));

    /// <summary>
    /// The balance is handed over as it is now. The count goes on to the password window before
    /// anything is sent.
    /// </summary>
    public void ShowTokenToCostPopup(ExchangeToCost row) => _tokenToCostPopup.Show(row, BalanceOf(row.TokenType), count => ExchangeTokenToCost(row, count));

    /// <summary>The player may have more or less to exchange by now.</summary>
    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        ShowPage();
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        Header?.SetSceneBackEvent(OnBackButton);
        // The pages need their scene before InitTab, since showing one reads the connection and
        // sets the followed exchange.
        _costToToken.Init(this);
        _tokenToCost.Init(this);
        InitTab();
        UpdateHeader();
        // The first drawing is done without the wallet; a later answer draws header and page
        // again.
        RequestUpdate();
    }

    protected override void OnNewDay() => ShowPage();

    protected override void OnFrame()
    {
        base.OnFrame();
        // Runs in each frame, so that a changed record or a passing second shows without a new
        // request.
        FollowExchange();
    }

    private void InitTab()
    {
        _costToTokenTab.OnValueChanged.Set(isOn =>
        {
            if (isOn) _costToToken.Show();
            else _costToToken.Close();
        });
        _tokenToCostTab.OnValueChanged.Set(isOn =>
        {
            if (isOn) _tokenToCost.Show();
            else _tokenToCost.Close();
        });
        Utility.IsOnForce(_tokenToCostTab, false);
        Utility.IsOnForce(_costToTokenTab, true);
    }

    private void UpdateHeader()
    {
        (_walletAddressText.Text, _walletAddressText.Color) = IsConnected ? (WalletAddress, Palette.Soft) : (TextExtension.GetText(NotConnected), Palette.Danger);
        _telmiIcon.ShowSprite(ExchangeOffice.GoodsOf(eTokenUIType.TELMI).Icon);
        _pruvoIcon.ShowSprite(ExchangeOffice.GoodsOf(eTokenUIType.PRUVO).Icon);
        (_telmiWalletBalanceText.Text, _pruvoWalletBalanceText.Text) = (_telmiWalletBalance.ToString(), _pruvoWalletBalance.ToString());
        _walletConnectBtn.Offer(!IsConnected, OnClick_WalletConnect);
    }

    private void OnClick_WalletConnect()
    {
        // While the office is shut Ask would drop the request, so no password is asked for.
        if (ExchangeOffice.IsOpen) _connectPopup.ShowUIDPopup(RequestConnect);
        else Global.UIManager.OpenMsgPopup(PasswordStaysHere);
    }

    /// <summary>Whenever tokens leave the wallet, it asks for its password.</summary>
    private void ExchangeTokenToCost(ExchangeToCost row, int useCount) => _connectPopup.ShowPasswordPopup((_, password) => RequestTokenToCost(password, row.ID, useCount), "");

    /// <summary>Draws the page that is open anew.</summary>
    private void ShowPage()
    {
        UpdateHeader();
        // Show also picks the followed exchange anew, so a request that has just gone through can
        // turn up here.
        if (_tokenToCostTab.IsOn) _tokenToCost.Show();
        else _costToToken.Show();
    }
}
