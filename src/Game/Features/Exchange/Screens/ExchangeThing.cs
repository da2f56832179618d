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

    internal void Show(Goods goods, long count, bool isEnough = true)
    {
        _icon.ShowSprite(goods.Icon);
        _button.OnClick.Set(() => goods.Explain?.Invoke(_button.Transform.Position));
        if (_name) (_name.Text, _name.Color) = (goods.Name, isEnough ? Palette.Text : Palette.Danger);
        (_count.Text, _count.Color) = (count.ToString("n0", CultureInfo.InvariantCulture), isEnough ? Palette.Gold : Palette.Danger);
    }
}
