/*
 * Adds a second line, with its own colour, to the rising text; without a _textSub, reads give an
 * empty string or white and writes do nothing.
 */
using Engine.UI;

namespace Game;

/// <summary>A text of two lines.</summary>
public partial class TextEffectExWidget : TextEffectWidget
{
    [Authored] private TextGraphic? _textSub;

    public string TextSub
    {
        get => _textSub ? _textSub.Text : "";
        set
        {
            if (_textSub) _textSub.Text = value;
        }
    }

    public Color TextColorSub
    {
        get => _textSub ? _textSub.Color : Color.White;
        set
        {
            if (_textSub) _textSub.Color = value;
        }
    }

    public void Init(string text, string textSub, Transform owner, Color color, Color colorSub)
    {
        // The base Init multiplies the first colour by _tint; colorSub is set as given.
        Init(text, color, owner, lifeTime);
        (TextSub, TextColorSub) = (textSub, colorSub);
    }
}
