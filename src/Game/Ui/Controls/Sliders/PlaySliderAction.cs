/*
 * Raises the slider frame by frame from the start value, which is applied on enabling, so SetData
 * must come before that.
 */
using Engine.UI;

namespace Game;

/// <summary>Fills the slider beside it up to a value within a second.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class PlaySliderAction : UIComponent
{
    private Slider? slider;
    private float _initValue;
    private float _finalValue;

    public void SetData(float initValue, float finalValue)
    {
        _initValue = initValue;
        _finalValue = finalValue;
    }

    protected override void OnCreated() => slider = GetComponent<Slider>();

    protected override void OnEnabled()
    {
        if (slider) slider.Value = _initValue;
    }

    protected override void OnFrame()
    {
        // The speed is the final value per second: from 20 to 80 takes 0.75 seconds.
        if (slider && slider.Value < _finalValue) slider.Value = MathF.Min(slider.Value + Clock.Delta * _finalValue, _finalValue);
    }
}
