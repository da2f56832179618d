/*
 * Shows the gold gained and runs the owner's close callback on closing, which both buttons do in
 * the same way.
 */
using System.Globalization;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Says how much gold a sale has brought.</summary>
public sealed partial class UIConsumeItemSellResultPopup : UIComponent
{
    private const int Gained = 200088;

    [Authored] private TextGraphic _tmpGainGold = null!;
    [Authored] private Button _btnClose = null!;
    [Authored] private Button _btnConfirm = null!;
    private Action? _onCloseCallback;

    public void Show(bool show, long gainGold)
    {
        Owner.SetActive(show);
        // The amount is written only on opening, with grouped digits: 12500 reads 12,500. The 0
        // that the buttons pass is never shown.
        if (show) _tmpGainGold.SetText(Gained, gainGold.ToString("N0", CultureInfo.InvariantCulture));
        else _onCloseCallback?.Invoke();
    }

    public void SetCloseCallback(Action onClose) => _onCloseCallback = onClose;

    protected override void OnCreated()
    {
        _btnClose.OnClick.Set(() => Show(false, 0));
        _btnConfirm.OnClick.Set(() => Show(false, 0));
    }
}
