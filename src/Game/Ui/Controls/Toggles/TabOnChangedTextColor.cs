/*
 * Takes the text's colour at creation as the one for on, and swaps it with disableTextColor
 * whenever the toggle on the same object changes.
 */
using Engine.UI;

namespace Game;

/// <summary>Greys the text of a tab that is off.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class TabOnChangedTextColor : UIComponent
{
    public Color disableTextColor = new(0.5f, 0.5f, 0.5f);

    private TextGraphic? text;
    private Color enableTextColor = Color.White;

    protected override void OnCreated()
    {
        text = GetComponentInChildren<TextGraphic>();
        if (text == null || GetComponent<Toggle>() is not { } toggle) return;
        // Must be read before the first Show, which may already grey the text.
        enableTextColor = text.Color;
        Show(toggle.IsOn);
        toggle.OnValueChanged.Add(Show);
    }

    private void Show(bool isOn)
    {
        if (text) text.Color = isOn ? enableTextColor : disableTextColor;
    }
}
