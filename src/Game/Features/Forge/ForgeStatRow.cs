/*
 * Copies the texts of one EnchantStat into its labels and colours the new value by the sign of the
 * change.
 */
using Engine.UI;

namespace Game;

/// <summary>A value before and after.</summary>
public sealed partial class ForgeStatRow : UIComponent
{
    [Authored] private TextGraphic _name = null!;
    [Authored] private TextGraphic _before = null!;
    [Authored] private TextGraphic _after = null!;
    [Authored] private TextGraphic? _gain;

    internal void Fill(EnchantStat stat)
    {
        (_name.Text, _before.Text, _after.Text) = (stat.Name, stat.Before, stat.After);
        _after.Color = stat.Change > 0 ? Palette.Good : stat.Change < 0 ? Palette.Danger : Palette.Quiet;
        // The gain label is optional; a row without one still shows both values.
        if (_gain) _gain.Text = stat.Gain;
    }
}
