using Engine.Dialogue;
using Engine.UI;

namespace Game;

/// <summary>The box of a conversation's lines: it appears with the first, writes them, and goes when nobody speaks any more.</summary>
public sealed partial class QXSayDialog : Component
{
    /// <summary>Longer than the moment between two lines.</summary>
    private const float SecondsOfSilence = 0.1f;

    /// <summary>Seconds from gone to there.</summary>
    [Authored] private float _fadeDuration = 0.25f;
    [Authored] private SceneObject _continueSign = null!;
    [Authored] private TextGraphic _nameLabel = null!;
    [Authored] private TypingWriter _writer = null!;
    [Authored] private CanvasGroup _canvasGroup = null!;

    private bool _fadesWhenDone = true;
    private float _targetAlpha;
    private float _silence;

    public string NameText
    {
        get => _nameLabel.Live()?.Text ?? "";
        set
        {
            _nameLabel.Text = value;
        }
    }

    /// <summary>Says a line; one that is still being said ends without a word.</summary>
    public void Say(SpokenLine line, bool fadesWhenDone, Action? done)
    {
        Owner.SetActive(true);
        _fadesWhenDone = fadesWhenDone;
        _writer.Write(line with { TypingSound = SpeakingCharacter.Live()?.TypingSound }, done);
    }

    /// <summary>Shows the whole line first, then goes on.</summary>
    public void Tap()
    {
        _writer.Tap();
    }

    public void Stop()
    {
        _fadesWhenDone = true;
        _writer.Stop();
    }

    /// <summary>Nobody says anything, and nothing stands there.</summary>
    public void Clear()
    {
        _writer.Stop();
        _writer.Text.Live()?.Text = "";
    }

    protected override void OnCreated()
    {
        _canvasGroup.Alpha = 0;
    }

    protected override void OnLateFrame()
    {
        UpdateAlpha();
        _continueSign.Show(_writer is { IsWaitingForTap: true });
    }

    private void UpdateAlpha()
    {
        var isSpeaking = _writer is { IsWriting: true } or { IsWaitingForTap: true };
        if (isSpeaking) (_targetAlpha, _silence) = (1, SecondsOfSilence);
        else if (_silence > 0) _silence -= Clock.UnscaledDelta;
        else if (_fadesWhenDone) _targetAlpha = 0;

        if (_canvasGroup == null) return;
        var step = _fadeDuration > 0 ? Clock.UnscaledDelta / _fadeDuration : 1;
        _canvasGroup.Alpha += Math.Clamp(_targetAlpha - _canvasGroup.Alpha, -step, step);
        if (_canvasGroup.Alpha == 0 && _targetAlpha == 0) Owner.SetActive(false);
    }
}
