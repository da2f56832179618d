using System.Globalization;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>An amount of the market's currency.</summary>
public sealed partial class TradePrice : UIComponent
{
    [Authored] private Image _icon = null!;
    [Authored] private TextGraphic _value = null!;

    public void Show(long value) => Write(value.ToString("n0", CultureInfo.InvariantCulture));

    /// <summary>For one piece of many: a part of a coin counts.</summary>
    public void ShowForOne(float value) => Write(value.ToString("n2", CultureInfo.InvariantCulture));

    private void Write(string value)
    {
        _icon.ShowSprite(ItemTradeManager.GetCostSprite());
        _value.Text = value;
    }
}
