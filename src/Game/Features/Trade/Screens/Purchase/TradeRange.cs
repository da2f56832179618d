using Engine.UI;

namespace Game;

/// <summary>A scale with a name for each of its values, of which a range is chosen.</summary>
public sealed partial class TradeRange : UIComponent
{
    [Authored] private QXRangeSlider _slider = null!;

    /// <summary>Its first child is the template of the names.</summary>
    [Authored] private Transform _labels = null!;

    public (int Min, int Max) Value
    {
        get => (_slider.MinValue, _slider.MaxValue);
        set => (_slider.MinValue, _slider.MaxValue) = value;
    }

    internal void Show(TradeScale scale, (int Min, int Max) range)
    {
        (_slider._minLimitValue, _slider._maxLimitValue) = (0, scale.Top);
        _slider.Init();
        using (var labels = new PooledRows<TextGraphic>(_labels))
            for (var value = 0; value <= scale.Top; value++)
            {
                var label = labels.Next();
                label.Text = scale.Label(value);
                label.Rect.SetAnchoredPositionX(_slider.ThumbPosition[value]);
            }
        Value = range;
    }
}
