/*
 * Writes a text to each label of the array, passing over empty places, and remembers it so that
 * CurText returns what was set last.
 */
using Engine.UI;

namespace Game;

/// <summary>Shows one text in several labels at once.</summary>
public sealed partial class BindTextControl : UIComponent
{
    public TextGraphic[] textArray = [];

    [Authored] private string curText = "";

    public string CurText
    {
        get => curText;
        set => SetText(value);
    }

    public void SetText(string text)
    {
        foreach (var label in textArray)
            if (label) label.Text = text;
        curText = text;
    }
}
