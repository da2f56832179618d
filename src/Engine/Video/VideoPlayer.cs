namespace Engine;

/// <summary>
/// Plays a film into a texture. It counts as playing from the call to <see cref="Play"/> to the film's end, also while it is still
/// being fetched; without a film it never does.
/// </summary>
public sealed partial class VideoPlayer : Component
{
    private VideoScreen? _screen;
    private AudioSource? _ownSource;
    private Task<VideoClip?>? _fetching;
    private bool _isFetched;
    private double _time;
    private bool _sounding;

    public VideoClip? Clip { get; set; }

    /// <summary>The web address of a film, fetched when there is no clip. Another address takes the place of a fetched film.</summary>
    public string Address
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            _fetching = null;
            if (_isFetched) (Clip, _screen, _isFetched) = (null, null, false);
        }
    } = "";

    /// <summary>Also draws the picture here.</summary>
    public RenderTexture? Target { get; set; }

    public VideoFit Fit { get; set; }

    public bool Loop { get; set; }

    public bool PlayOnActivation { get; set; }

    /// <summary>Of the film's own sound.</summary>
    public float Volume
    {
        get;
        set
        {
            field = value;
            if (_ownSource) _ownSource.Volume = value;
        }
    } = 1;

    /// <summary>Takes over the film's sound.</summary>
    public AudioSource? Source { get; set; }

    /// <summary>The present picture; null until the film is prepared.</summary>
    public Texture? Texture => _screen?.Texture;

    /// <summary>The first picture is there.</summary>
    public bool IsPrepared => Texture != null;

    public bool IsPlaying { get; private set; }

    /// <summary>Seconds from the beginning; set it to jump.</summary>
    public double Time
    {
        get => _time;
        set
        {
            _time = Math.Max(0, value);
            if (_sounding) Sound();
        }
    }

    /// <summary>Fetches the film and its first picture.</summary>
    public void Prepare()
    {
        if (Clip != null) _screen = _screen?.Shows(Clip, Target, Fit) == true ? _screen : new VideoScreen(Clip, Target.Live(), Fit);
        else if (_fetching is null && Address.Length > 0) _fetching = Fetch(Address);
    }

    public void Play()
    {
        Prepare();
        IsPlaying = Clip != null || _fetching is not null;
        if (Clip != null && _time >= Clip.Length) _time = 0;
    }

    /// <summary>Back to the beginning; the last picture stays.</summary>
    public void Stop()
    {
        IsPlaying = false;
        _time = 0;
        Silence();
    }

    protected override void OnEnabled()
    {
        if (PlayOnActivation) Play();
    }

    protected override void OnDisabled() => Stop();

    protected override void OnFrame()
    {
        if (_fetching is { IsCompleted: true }) Receive();
        if (_screen is null) return;
        if (IsPlaying && IsPrepared) Advance(Clock.UnscaledDelta);
        _screen.Show(_time);
    }

    private void Advance(double seconds)
    {
        if (!_sounding) Sound();
        _time += seconds;
        if (_time < Clip!.Length) return;
        if (Loop)
        {
            Time = _time % Clip.Length;
            return;
        }
        _time = Clip.Length;
        IsPlaying = false;
        Silence();
    }

    private void Sound()
    {
        _sounding = true;
        if (Clip.Live()?.Sound.Live() is not { } sound) return;
        var source = Source.Live() ?? OwnSource();
        source.Clip = sound;
        source.Play();
        source.Time = (float)_time;
    }

    private void Silence()
    {
        if (_sounding) (Source.Live() ?? _ownSource.Live())?.Stop();
        _sounding = false;
    }

    private AudioSource OwnSource()
    {
        if (_ownSource) return _ownSource;
        _ownSource = new SceneObject("Sound", Transform).AddComponent<AudioSource>();
        _ownSource.Volume = Volume;
        return _ownSource;
    }

    /// <summary>None when the film cannot be had; the log tells why.</summary>
    private static async Task<VideoClip?> Fetch(string address)
    {
        try
        {
            using var request = WebRequest.Get(address);
            await request.Send();
            if (request.Outcome != WebOutcome.Success) throw new IOException(request.Error);
            var bytes = request.Bytes;
            return await Task.Run(() => VideoClip.FromBytes(bytes));
        }
        catch (Exception error) when (error is IOException or InvalidDataException)
        {
            Log.Warning($"A video could not be fetched: {error.Message}");
            return null;
        }
    }

    private void Receive()
    {
        Clip = _fetching!.Result;
        _fetching = null;
        _isFetched = Clip != null;
        if (_isFetched) Prepare();
        else IsPlaying = false;
    }
}
