/*
 * Shows one text at full opacity for _showTime seconds, then lowers the alpha over _fadeTime and
 * deactivates its owner; Init restarts the count even in mid-fade, but leaves activating the owner
 * to the caller.
 */
using Engine.UI;

namespace Game;

/// <summary>A line that fades away after a while.</summary>
public sealed partial class UIQuestNoticeContainer : Component
{
    [Authored] private TextGraphic _txtMsg = null!;
    [Authored] private CanvasGroup _canvasGroup = null!;

    /// <summary>Seconds for which it can be read.</summary>
    [Authored] private float _showTime = 2;
    [Authored] private float _fadeTime = 1;
    private float _visibleTime;

    public void Init(string text)
    {
        _txtMsg.Text = text;
        _visibleTime = 0;
        _canvasGroup.Alpha = 1;
    }

    protected override void OnFrame()
    {
        _visibleTime += Clock.Delta;
        if (_visibleTime <= _showTime) return;
        // With times of 2 and 1, 2.25 seconds after Init give 1 - 0.25 / 1 = 0.75.
        _canvasGroup.Alpha = 1 - (_visibleTime - _showTime) / _fadeTime;
        if (_canvasGroup.Alpha <= 0) Owner.SetActive(false);
    }
}
