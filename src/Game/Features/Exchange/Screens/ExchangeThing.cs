using System.Globalization;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Something that changes hands at the exchange office; a press on it explains it.</summary>
public sealed partial class ExchangeThing : UIComponent
{
    [Authored] private Image _icon = null!;
    [Authored] private Button _button = null!;
    [Authored] private TextGraphic _count = null!;
    [Authored] private TextGraphic? _name;

    /// <param name="held">What the player has of it, where that is of interest.</param>
    internal void Show(Goods goods, long count, bool isEnough = true, long? held = null)
    {
        _icon.ShowSprite(goods.Icon);
        _button.OnClick.Set(() => goods.Explain?.Invoke(_button.Transform.Position));
        if (_name) (_name.Text, _name.Color) = (goods.Name, isEnough ? Palette.Text : Palette.Danger);
        _count.Text = held is { } own ? string.Create(CultureInfo.InvariantCulture, $"{own:n0} / {count:n0}") : count.ToString("n0", CultureInfo.InvariantCulture);
        _count.Color = isEnough ? Palette.Gold : Palette.Danger;
    }
}
