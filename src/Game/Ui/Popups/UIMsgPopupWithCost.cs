/*
 * Shows a price on the right button and a refusal on the left. Configure fills in the price first,
 * then the base class sets the buttons and their handlers. Nothing is deducted here: the handler
 * of the right button has to do that.
 */
using DB;
using Engine.Text;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Asks whether to pay a price, which stands on the right button.</summary>
public sealed partial class UIMsgPopupWithCost : UIMsgPopupWithButtons
{
    private const int ConfirmText = 1017;
    private const int NoText = 100073;

    [Authored] private Image iconImage = null!;
    [Authored] private RichText valueText = null!;

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        Wire(_btnClose, OnCancelButton);
        Wire(_btnLeft, OnLeftButton);
        Wire(_btnRight, OnRightButton);
        _btnLeft.Show(true);
        _btnRight.Show(true);
    }

    public void ShowButton(EUIMsgPopupButton ButtonType, bool bShow)
    {
        // Needs no label, unlike the left button, because the right one carries the price.
        // SetButtonText ignores it for the same reason.
        if (ButtonType == EUIMsgPopupButton.Right) _btnRight.Show(bShow);
        if (ButtonType == EUIMsgPopupButton.Left && TextLeftButton) _btnLeft.Show(bShow);
    }

    public void SetButtonText(EUIMsgPopupButton ButtonType, string InText)
    {
        if (ButtonType == EUIMsgPopupButton.Left) Write(TextLeftButton, InText);
    }

    public override void SetButtonGroup(EUIMsgPopupButtonGroup ButtonType)
    {
        // Both asking groups look alike here: No at the left, the price at the right. Confirm
        // shows only the left button, and None hides both.
        var asks = ButtonType is EUIMsgPopupButtonGroup.NoOrYes or EUIMsgPopupButtonGroup.CancelorYes;
        ShowButton(EUIMsgPopupButton.Left, ButtonType != EUIMsgPopupButtonGroup.None);
        ShowButton(EUIMsgPopupButton.Right, asks);
        SetButtonText(EUIMsgPopupButton.Left, TextExtension.GetText(asks ? NoText : ConfirmText));
    }

    /// <summary>Shows the price, in red when the character cannot pay it.</summary>
    public void SetIconButton(eCostType eType, int value)
    {
        iconImage.Sprite = Global.UIManager.GetCostIconSprite(eType);
        if (valueText == null) return;
        valueText.Text = $"{value:N0}";
        // Holding exactly the price is enough: with 500 held, a price of 500 is shown in Ink and
        // one of 501 in Debt.
        valueText.Color = RecordHost.Player.GetCostType(eType) < value ? Palette.Debt : Palette.Ink;
    }

    /// <summary>
    /// Counts as the left answer, so the left handler runs before the popup closes.
    /// </summary>
    public void OnCancelButton() => OnLeftButton();

    internal override void Configure(MsgPopupRequest request)
    {
        // Without a cost type the icon and the number stay as they were.
        if (request.CostType != eCostType.None) SetIconButton(request.CostType, request.Value);
        base.Configure(request);
    }
}
