/*
 * Types a line into a text graphic, a few more letters each frame, and plays a voice or a looping
 * typing sound along with it. Write sets up the line, OnFrame reveals it, and ShowAll ends the
 * typing, whether time or a tap brings it about. The line then waits for a tap, a voice or neither
 * before Finish calls back. Stop drops the line without calling back.
 */
using Engine.UI;

namespace Engine.Dialogue;

/// <summary>Writes lines letter by letter. A tap first shows the whole line, then goes on.</summary>
public sealed partial class TypingWriter : Component
{
    private SpokenLine? _line;
    private Action? _done;
    private float _letters;
    /// <summary>
    /// Whether the source was last given a voice. Stop leaves this as it is, so the next line's
    /// Sound can notice a voice still speaking.
    /// </summary>
    private bool _voiced;

    public TextGraphic? Text { get; set; }

    /// <summary>Plays voices and the sound of typing.</summary>
    public AudioSource? Source { get; set; }

    public float LettersPerSecond { get; set; } = 40;

    public bool IsWriting { get; private set; }

    public bool IsWaitingForTap { get; private set; }

    /// <summary>Begins a line; one that is still being written ends without a word.</summary>
    public void Write(SpokenLine line, Action? done = null)
    {
        Stop();
        if (Text == null)
        {
            done?.Invoke();
            return;
        }
        (_line, _done) = (line, done);
        // Counted before the text grows, so letters already standing stay visible. With 12
        // standing, a frame of 0.05 seconds at 40 letters per second shows 14.
        _letters = line.Extends ? Text.CharacterCount : 0;
        Text.Text = line.Extends ? Text.Text + line.Text : line.Text;
        Text.VisibleCharacters = (int)_letters;
        IsWriting = true;
        Sound(line);
    }

    public void Tap()
    {
        if (IsWriting)
        {
            ShowAll();
            return;
        }
        if (!IsWaitingForTap) return;
        IsWaitingForTap = false;
        // While a voice holds the line, OnFrame finishes it later.
        if (!IsSpeaking) Finish();
    }

    /// <summary>Leaves the text as far as it is; nobody is called back.</summary>
    public void Stop()
    {
        if (IsWriting && !_voiced) Source.Live()?.Stop();
        (IsWriting, IsWaitingForTap, _line, _done) = (false, false, null, null);
    }

    protected override void OnDisabled() => Stop();

    protected override void OnFrame()
    {
        if (_line is null) return;
        if (IsWriting)
        {
            _letters += LettersPerSecond * Clock.UnscaledDelta;
            if (_letters >= Text!.CharacterCount) ShowAll();
            else Text.VisibleCharacters = (int)_letters;
        }
        else if (!IsWaitingForTap && !IsSpeaking) Finish();
    }

    private bool IsSpeaking => _line!.WaitsForVoice && _voiced && Source.Live() is { IsPlaying: true };

    private void ShowAll()
    {
        Text!.VisibleCharacters = int.MaxValue;
        IsWriting = false;
        if (!_voiced) Source.Live()?.Stop();
        IsWaitingForTap = _line!.WaitsForTap;
    }

    private void Finish()
    {
        // Taken before Stop clears it, and called last so that the callback can begin another
        // line.
        var done = _done;
        Stop();
        done?.Invoke();
    }

    private void Sound(SpokenLine line)
    {
        if (Source.Live() is not { } source) return;
        var speaksOn = _voiced && source.IsPlaying && !line.StopsVoice && line.Voice == null;
        if (speaksOn) return;
        source.Stop();
        _voiced = line.Voice != null;
        source.Clip = _voiced ? line.Voice : line.TypingSound;
        source.Loop = !_voiced;
        source.Play();
    }
}
