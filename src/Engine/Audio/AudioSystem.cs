namespace Engine;

/// <summary>Advances the playing sources; the listener is the main camera.</summary>
public sealed class AudioSystem
{
    private readonly List<AudioSource> _sources = [];

    /// <summary>Where sources send their sound that name a group in their template.</summary>
    public AudioMixer Mixer { get; } = new();

    /// <summary>What the sound device plays.</summary>
    public VoiceMixer Voices { get; } = new();

    internal Transform? Listener { get; private set; }

    internal void Add(AudioSource source) => _sources.Add(source);

    internal void Remove(AudioSource source) => _sources.RemoveNewest(source);

    internal void Advance()
    {
        Listener = Camera.Main.Live()?.Transform;
        for (var i = _sources.Count - 1; i >= 0; i--) _sources[i].Advance(Clock.UnscaledDelta, Listener);
        if (!Voices.IsHeard) Voices.Skip(Clock.UnscaledDelta);
    }
}
