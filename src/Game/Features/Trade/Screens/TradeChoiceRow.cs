/*
 * Draws one choice and reports the press on it. A colour of the choice's own wins over the gold
 * that marks the chosen one.
 */
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>A line of <see cref="TradeChoices"/>.</summary>
public sealed partial class TradeChoiceRow : UIComponent
{
    [Authored] private Image _icon = null!;
    [Authored] private TextGraphic _name = null!;
    [Authored] private SceneObject _chosen = null!;
    [Authored] private Button _choose = null!;

    internal void Fill(TradeChoice choice, Action chosen)
    {
        _icon.Show(choice.Icon != null);
        _icon.ShowSprite(choice.Icon);
        _name.Text = choice.Name;
        _name.Color = choice.Color ?? (choice.IsChosen ? Palette.Gold : Palette.Soft);
        _chosen.Show(choice.IsChosen);
        _choose.OnClick.Set(() =>
        {
            // TradeChoices passes its Close here. It must run first, or a choice that opens the
            // list again would see it closed at once.
            chosen();
            choice.Choose();
        });
    }
}
