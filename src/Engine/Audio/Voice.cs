using System.Buffers;

namespace Engine;

/// <summary>
/// One sounding clip as the mixing thread sees it. The main thread sets what is wished for; the mixing thread glides there, so
/// that no change clicks.
/// </summary>
internal sealed class Voice
{
    private readonly OpenBlock _open = new();
    private volatile bool _isOver;
    private bool _loops;
    private double _frame;
    private float _left;
    private float _right;

    // A clip that is cut into would click; one that begins where it should loses its attack when it is faded in.
    private bool _begun;

    public AudioClip Clip { get; private set; } = null!;

    public float WishedLeft { get; set; }

    public float WishedRight { get; set; }

    /// <summary>Fades out within one buffer, then ends.</summary>
    public bool Ending { get; set; }

    /// <summary>The mixing thread has let go of it: it may begin anew.</summary>
    public bool IsOver
    {
        get => _isOver;
        set => _isOver = value;
    }

    public void Begin(AudioClip clip, double startFrame, bool loops)
    {
        (Clip, _frame, _loops, _begun) = (clip, startFrame, loops, startFrame > 0);
        (_left, _right, Ending, _isOver) = (0, 0, false, false);
    }

    /// <summary>Holds no more of a long clip than is heard within so many seconds.</summary>
    public void KeepOnly(float seconds) => Clip = Clip.Only(_frame, seconds);

    /// <summary>Adds the next moments to a stereo buffer; false at the end.</summary>
    public bool Mix(Span<float> buffer, int sampleRate)
    {
        var clip = Clip;
        var (channels, frames) = (clip.Channels, clip.FrameCount);
        if (frames == 0) return false;
        if (!_begun) (_left, _right, _begun) = (WishedLeft, WishedRight, true);
        var step = (double)clip.SampleRate / sampleRate;
        var count = buffer.Length / 2;
        var leftStep = ((Ending ? 0 : WishedLeft) - _left) / count;
        var rightStep = ((Ending ? 0 : WishedRight) - _right) / count;
        var first = (int)_frame;
        var place = _frame - first;
        var length = ((int)(place + step * count) + 2) * channels;
        var samples = ArrayPool<short>.Shared.Rent(length);
        clip.Read(first, samples.AsSpan(0, length), _loops, _open);
        var isOver = false;
        for (var i = 0; i < count && !isOver; i++)
        {
            var at = (int)place * channels;
            var part = (float)(place - (int)place);
            var heard = Lerp(samples[at], samples[at + channels], part);
            var second = channels == 1 ? heard : Lerp(samples[at + 1], samples[at + channels + 1], part);
            _left += leftStep;
            _right += rightStep;
            buffer[i * 2] += heard * _left;
            buffer[i * 2 + 1] += second * _right;
            place += step;
            isOver = !_loops && first + place >= frames;
        }
        ArrayPool<short>.Shared.Return(samples);
        _frame = (first + place) % frames;
        return !isOver && !Ending;
    }

    /// <summary>Goes on unheard; false at the end.</summary>
    public bool Skip(float seconds)
    {
        _frame += seconds * Clip.SampleRate;
        if (Ending || Clip.FrameCount == 0 || _frame >= Clip.FrameCount && !_loops) return false;
        _frame %= Clip.FrameCount;
        return true;
    }

    private static float Lerp(short from, short to, float part) => (from + (to - from) * part) / 32768f;
}
