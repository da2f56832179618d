/*
 * Names the goods in their own colour and, once confirmed, asks ItemTradeManager to cancel the
 * trade. The window stays open until the answer arrives, and Hide passes on whether it succeeded.
 */
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Asks before an offer is taken back.</summary>
public sealed partial class UITradeScene_RegistCancelPopup : TradeWindow
{
    private const int Question = 1900000007;

    [Authored] private TextGraphic _cancelMessage_Text = null!;
    [Authored] private Button _confirm_Btn = null!;

    internal void Show(TradeGoods goods)
    {
        var look = goods.Look;
        _cancelMessage_Text.Text = TextExtension.GetMessageText(Question, $"[<color=#{Utility.ColorToHexWithAlpha(look.Color)}>{look.Name}</color>]");
        _confirm_Btn.OnClick.Set(() => ItemTradeManager.CancelTrade(goods.Uid, goods.Type, OnCancelled).LeaveRunning());
        Owner.SetActive(true);
    }

    private void OnCancelled(bool isSuccess)
    {
        // The answer may come after the window was destroyed, and Hide must not run then.
        if (this) Hide(isSuccess);
    }
}
