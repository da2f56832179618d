namespace Engine;

/// <summary>Advances the playing sources; they are heard from the main camera, or from an <see cref="Ear"/>.</summary>
public sealed class AudioSystem
{
    /// <summary>Those that play, and those that have stopped since the last frame.</summary>
    private readonly List<AudioSource> _sources = [];

    /// <summary>Where sources send their sound that name a group in their template.</summary>
    public AudioMixer Mixer { get; } = new();

    /// <summary>What the sound device plays.</summary>
    public VoiceMixer Voices { get; } = new();

    internal Transform? Listener { get; private set; }

    internal List<Transform> Ears { get; } = [];

    internal void Add(AudioSource source)
    {
        if (!source.IsListed) _sources.Add(source);
        source.IsListed = true;
    }

    internal void Advance()
    {
        Listener = Ears is [.., var last] ? last : Camera.Main.Live()?.Transform;
        foreach (var source in _sources) source.Advance(Clock.UnscaledDelta);
        _sources.RemoveAll(static source => !(source.IsListed = source.IsPlaying));
        if (!Voices.IsHeard) Voices.Skip(Clock.UnscaledDelta);
    }
}
