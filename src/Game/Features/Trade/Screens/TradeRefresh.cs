using Engine.UI;

namespace Game;

/// <summary>Loads a list anew, but not at once again.</summary>
public sealed partial class TradeRefresh : UIComponent
{
    private static readonly TimeTexts s_texts = new(Seconds: 931000001, Over: 64500003);

    [Authored] private Button _button = null!;
    [Authored] private Countdown _left = null!;

    public Callbacks OnClick => _button.OnClick;

    /// <summary>The list was loaded.</summary>
    public void Wait()
    {
        _button.Interactable = false;
        _left.Show(ItemTradeManager.GetNextRefresh(), s_texts, () => _button.Interactable = true);
    }
}
