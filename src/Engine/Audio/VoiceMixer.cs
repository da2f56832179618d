namespace Engine;

/// <summary>Adds all voices up. The sound device calls it on its own thread.</summary>
public sealed class VoiceMixer
{
    /// <summary>Peaks above bend instead of breaking; what lies below stays clear.</summary>
    private const float Straight = 0.7f;

    private readonly Lock _lock = new();
    private readonly List<Voice> _voices = [];

    /// <summary>True while a sound device asks for the mix; otherwise time alone ends the voices.</summary>
    public bool IsHeard { get; set; }

    /// <summary>A sound begins to play. Raised where it was begun, not on the device's thread.</summary>
    public event Action<AudioClip>? Begun;

    internal int Count => _voices.Count;

    internal void Add(Voice voice)
    {
        lock (_lock) _voices.Add(voice);
        Begun?.Invoke(voice.Clip);
    }

    internal void Skip(float seconds)
    {
        lock (_lock)
        {
            for (var i = _voices.Count - 1; i >= 0; i--)
                if (!_voices[i].Skip(seconds)) End(i);
        }
    }

    /// <summary>Fills a stereo buffer with the next moments, within -1 to 1.</summary>
    public void Mix(Span<float> buffer, int sampleRate)
    {
        buffer.Clear();
        lock (_lock)
        {
            for (var i = _voices.Count - 1; i >= 0; i--)
                if (!_voices[i].Mix(buffer, sampleRate)) End(i);
        }
        foreach (ref var sample in buffer)
        {
            var size = MathF.Abs(sample);
            if (size > Straight) sample = MathF.CopySign(Straight + (1 - Straight) * MathF.Tanh((size - Straight) / (1 - Straight)), sample);
        }
    }

    private void End(int index)
    {
        var voice = _voices[index];
        _voices.RemoveAt(index);
        voice.IsOver = true;
    }
}
