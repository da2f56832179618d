using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Shows what was bought. The shared window of rewards does that now, so nothing opens this one.</summary>
public sealed partial class UITradeScene_PurchaseSuccessPopup : TradeWindow
{
    private const int IsYours = 1900000005, AreYours = 1900000006;

    [Authored] private TradeThing _thing = null!;
    [Authored] private TextGraphic _purchaseSuccessMessage_Text = null!;
    [Authored] private Button _confirm_Btn = null!;

    internal void Show(TradeGoods goods)
    {
        if (!goods.IsKnown) return;
        Owner.SetActive(true);
        _thing.Show(goods);
        _purchaseSuccessMessage_Text.Text = goods.Count > 1 ? TextExtension.GetMessageText(AreYours, goods.Count) : TextExtension.GetMessageText(IsYours);
        _confirm_Btn.OnClick.Set(() => Hide(true));
    }
}
