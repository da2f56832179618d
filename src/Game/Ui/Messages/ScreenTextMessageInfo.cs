/*
 * Queues messages and shows one at a time, driven by Update. A message stays current until its
 * time is up and the fade has finished, and only then does the next Update take another. Init
 * hides the panel before first use.
 */
using Engine.Text;
using Engine.Tweens;
using Engine.UI;

namespace Game;

/// <summary>A line on the screen that shows its messages one after another.</summary>
[Authored]
public sealed partial class ScreenTextMessageInfo
{
    [Authored] private Rect _messageTextPanel = null!;
    [Authored] private Image _messageTextBackImage = null!;
    [Authored] private RichText _messageText = null!;
    [Authored] private TweenPosition? tweenPos;
    [Authored] private Tweener tweenAlphaHide = null!;
    [Authored] private float _paddingBgY = 10;

    private readonly Queue<MessageText?> _messageTextList = new();
    private MessageText? _currentMessageText;
    private bool _enable;
    private float? _place;

    public bool UseBlink { get; set; }

    /// <summary>Where the panel ends as long as it is shown.</summary>
    internal float LowerEdge => _messageTextPanel.Owner.ActiveSelf ? _messageTextPanel.AnchoredPosition.Y - _messageTextPanel.SizeDelta.Y : 0;

    public void Init() => ShowPanel(false);

    /// <summary>Gives way to what reaches down to there.</summary>
    internal void StandBelow(float edge)
    {
        // The first call remembers the panel's own height on the screen, so it can return there.
        // From -40, an edge of -90 moves it to -90, and a later edge of 0 brings it back to -40.
        var place = _messageTextPanel.AnchoredPosition;
        _messageTextPanel.AnchoredPosition = place with { Y = MathF.Min(_place ??= place.Y, edge) };
    }

    /// <summary>
    /// Time is counted on the object itself and not reset when shown, so each message needs an
    /// object of its own.
    /// </summary>
    public void Add(MessageText newAlarmText)
    {
        _enable = true;
        _messageTextList.Enqueue(newAlarmText);
    }

    /// <summary>Drops what waits; what is shown fades out.</summary>
    public void Clear()
    {
        _currentMessageText = null;
        _messageTextList.Clear();
    }

    /// <summary>Called each frame by the owner.</summary>
    public void Update()
    {
        if (_currentMessageText is null && _messageTextList.TryDequeue(out var next)) Begin(next);
        if (_currentMessageText is not null) _currentMessageText.elapsedTime += Clock.Delta;
        // Also reached on idle frames, where the flag in Hide stops the fade from starting again.
        if (_currentMessageText is null || _currentMessageText.lifeTime <= _currentMessageText.elapsedTime) Hide();
    }

    public void Hide()
    {
        if (!_enable) return;
        _enable = false;
        // An enabled tween means that a fade is already running, which must not restart.
        if (tweenAlphaHide == null || tweenAlphaHide.Enabled) return;
        tweenAlphaHide.Finished.Set(HideFinished);
        tweenAlphaHide.ResetFactor();
        tweenAlphaHide.Play();
    }

    private void HideFinished()
    {
        // Frees the line for the next message; until here an expired one still holds it back.
        _currentMessageText = null;
        ShowPanel(false);
    }

    private void Begin(MessageText? message)
    {
        _currentMessageText = message;
        // A null entry shows nothing and leaves the line free for the next frame.
        if (message is null || _messageText == null) return;
        _enable = true;
        _messageText.Text = message.text;
        ShowPanel(true);
        if (_messageTextPanel)
        {
            // The text must be set first, because the height is measured from it.
            _messageTextPanel.SetHeight(_messageText.PreferredHeight + _paddingBgY);
            Host.Current.Layout.MarkAbove(_messageTextPanel);
        }
        _messageTextBackImage.Enabled = true;
        if (tweenPos) tweenPos.To = tweenPos.To with { X = -_messageText.PreferredWidth };
        if (tweenAlphaHide == null) return;
        tweenAlphaHide.ShowStart();
        // Hide takes an enabled tween for a running fade, so leaving it on would keep this message
        // from fading out.
        tweenAlphaHide.Enabled = false;
    }

    private void ShowPanel(bool shown)
    {
        _messageTextPanel.Show(shown);
    }
}
