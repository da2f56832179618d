using System.Globalization;
using Engine.UI;

namespace Game;

/// <summary>Keeps a slider and a field for its number in step.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class InputFieldSlider : UIComponent
{
    private Slider? _slider;
    private InputField? _inputField;

    protected override void OnStarted()
    {
        _slider = GetComponentInChildren<Slider>();
        _inputField = GetComponentInChildren<InputField>();
        if (_slider == null || _inputField == null) return;
        _slider.OnValueChanged.Add(Write);
        _inputField.OnValueChanged.Add(Read);
        Write(_slider.Value);
    }

    /// <summary>Leaves a text that means the value already, so that "1." can be typed on.</summary>
    private void Write(float value)
    {
        if (!TryParse(_inputField!.Text, out var written) || written != value) _inputField.Text = value.ToString(CultureInfo.InvariantCulture);
    }

    private void Read(string text)
    {
        if (!TryParse(text, out var value)) return;
        _slider!.Value = value;
        // Where the slider stopped at its limit, the text follows.
        Write(_slider.Value);
    }

    private static bool TryParse(string text, out float value) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out value) && float.IsFinite(value);
}
