/*
 * Shows a boss's progress as a bar, its colour and a count, taken afresh from the given data at
 * each call.
 */
using Engine.UI;

namespace Game;

/// <summary>How many victories are missing to the next reward.</summary>
public sealed partial class KillGauge : UIComponent
{
    [Authored] private Image _fill = null!;
    [Authored] private TextGraphic _count = null!;
    [Authored] private Color _clearKillAmountColor = Color.White;
    [Authored] private Color _notClearKillAmountColor = Color.White;

    public void Show(DictionaryData data)
    {
        _fill.FillAmount = data.Progress;
        _fill.Color = data.Progress >= 1 ? _clearKillAmountColor : _notClearKillAmountColor;
        // Kills beyond the target are cut off: 12 kills for a target of 10 read 10 / 10.
        _count.Text = $"{Math.Min(data.Kills, data.Target):n0} / {data.Target:n0}";
    }
}
