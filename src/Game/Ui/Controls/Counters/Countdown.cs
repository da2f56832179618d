using Engine.UI;

namespace Game;

/// <summary>The time left until an end by the servers' clock, written once a second.</summary>
public sealed partial class Countdown : UIComponent
{
    [Authored] private TextGraphic _text = null!;
    private DateTime _end;
    private TimeTexts _texts;
    private Action? _over;
    private long _secondShown;

    /// <param name="over">Runs once when the time is up, also if it was so from the beginning.</param>
    public void Show(DateTime end, TimeTexts texts, Action? over = null)
    {
        (_end, _texts, _over, _secondShown) = (end, texts, over, -1);
        Owner.SetActive(true);
        Write();
    }

    protected override void OnLateFrame()
    {
        if (_secondShown != 0) Write();
    }

    private void Write()
    {
        var left = _end - NetworkDevice.Now;
        var second = Math.Max(0, (long)Math.Ceiling(left.TotalSeconds));
        if (second == _secondShown) return;
        _secondShown = second;
        _text.Text = _texts.Write(TimeSpan.FromSeconds(second));
        if (second > 0) return;
        var over = _over;
        _over = null;
        over?.Invoke();
    }
}
