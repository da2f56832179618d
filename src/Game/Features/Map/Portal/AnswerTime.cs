using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>The seconds in which the player may still answer an offer. A text counts them down.</summary>
internal sealed class AnswerTime
{
    private TextGraphic? _text;
    private int _message, _shownSeconds;
    private float _left;

    /// <summary>The server has yet to answer; the countdown holds.</summary>
    public bool IsAsking { get; set; }

    /// <param name="message">Takes the seconds.</param>
    public void Begin(TextGraphic text, int message)
    {
        (_text, _message, _shownSeconds) = (text, message, -1);
        _left = eConstValue.TRANSPORTATION_POPUP_WAIT_TIME.GetConstFloatValue();
        Show();
    }

    public void End() => _text = null;

    /// <summary>True once, when the time is over.</summary>
    public bool Pass(float seconds)
    {
        if (_text == null || IsAsking) return false;
        _left = MathF.Max(0, _left - seconds);
        Show();
        if (_left > 0) return false;
        End();
        return true;
    }

    private void Show()
    {
        var seconds = (int)MathF.Ceiling(_left);
        if (seconds != _shownSeconds) _text.SetText(TextExtension.GetMessageText(_message, seconds));
        _shownSeconds = seconds;
    }
}
