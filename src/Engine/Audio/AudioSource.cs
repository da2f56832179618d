using System.Numerics;

namespace Engine;

/// <summary>
/// Plays clips, everywhere alike or from its place in the world. Its clock is the game's, so a run without a sound device behaves
/// the same.
/// </summary>
public sealed partial class AudioSource : Component
{
    private Voice? _voice;

    /// <summary>The voice that began last. Sources play again and again, mostly after it has ended.</summary>
    private Voice _last = new() { IsOver = true };
    private float _delay;
    private float _time;

    public AudioClip? Clip { get; set; }

    public float Volume { get; set; } = 1;

    public bool Loop { get; set; }

    public bool Mute { get; set; }

    public bool PlayOnActivation { get; set; } = true;

    /// <summary>0 sounds alike everywhere, 1 comes from the object's place.</summary>
    public float SpatialBlend { get; set; }

    /// <summary>Full volume up to here.</summary>
    public float NearDistance { get; set; } = 2;

    /// <summary>Silent from here on, falling evenly between the two.</summary>
    public float FarDistance { get; set; } = 40;

    /// <summary>Where the sound is mixed in; without one, straight to the device. Templates name one of the host's own mixer.</summary>
    [Authored]
    public AudioGroup? Group
    {
        get;
        set
        {
            field = value;
            // What plays already must not be heard past a group that is silent, not even for a moment.
            if (_voice is not null) SetGains(_voice, Volume);
        }
    }

    public bool IsPlaying { get; private set; }

    /// <summary>Seconds into the clip; set it to jump.</summary>
    public float Time
    {
        get => _time;
        set
        {
            _time = Math.Clamp(value, 0, Clip.Live()?.Length ?? 0);
            if (_voice is null) return;
            _voice.Ending = true;
            Sound();
        }
    }

    /// <summary>Kept by <see cref="AudioSystem"/>.</summary>
    internal bool IsListed { get; set; }

    public void Play() => PlayDelayed(0);

    public void PlayDelayed(float seconds)
    {
        Stop();
        if (Clip == null || !ActiveAndEnabled) return;
        IsPlaying = true;
        Host.Current.Audio.Add(this);
        _time = 0;
        _delay = seconds;
        if (seconds <= 0) Sound();
    }

    /// <summary>Plays a clip beside whatever plays; it cannot be stopped alone.</summary>
    public void PlayOneShot(AudioClip? clip, float volume = 1)
    {
        if (clip != null && ActiveAndEnabled) StartVoice(clip, 0, loops: false, volume);
    }

    public void Stop()
    {
        IsPlaying = false;
        if (_voice is null) return;
        _voice.Ending = true;
        _voice = null;
    }

    /// <summary>Lets go of what a long clip holds beyond the next seconds. For a sound that dies out, which would keep all of it for that long.</summary>
    public void KeepOnly(float seconds)
    {
        if (_voice is null) return;
        _voice.KeepOnly(seconds);
        Clip = _voice.Clip;
    }

    protected override void OnEnabled()
    {
        if (PlayOnActivation) Play();
    }

    protected override void OnDisabled() => Stop();

    internal void Advance(float seconds)
    {
        if (!IsPlaying) return;
        if (Clip == null)
        {
            Stop();
            return;
        }
        if (_delay > 0)
        {
            _delay -= seconds;
            if (_delay > 0) return;
            Sound();
        }
        else
        {
            _time += seconds;
            if (_time >= Clip.Length && !Loop)
            {
                // The device plays the last moments out by itself.
                _voice = null;
                IsPlaying = false;
                return;
            }
            if (Clip.Length > 0) _time %= Clip.Length;
        }
        if (_voice is not null) SetGains(_voice, Volume);
    }

    private void Sound() => _voice = StartVoice(Clip!, _time, Loop, Volume);

    private Voice StartVoice(AudioClip clip, float time, bool loops, float volume)
    {
        var audio = Host.Current.Audio;
        var voice = _last.IsOver ? _last : new Voice();
        voice.Begin(clip, time * clip.SampleRate, loops);
        _last = voice;
        SetGains(voice, volume);
        audio.Voices.Add(voice);
        return voice;
    }

    private void SetGains(Voice voice, float volume) => (voice.WishedLeft, voice.WishedRight) = Gains(Host.Current.Audio.Listener, volume);

    private (float Left, float Right) Gains(Transform? listener, float volume)
    {
        var gain = Mute ? 0 : volume * (Group?.Gain ?? 1);
        if (SpatialBlend <= 0 || listener == null) return (gain, gain);
        var towards = Transform.Position - listener.Position;
        var distance = towards.Length();
        var near = Math.Clamp((FarDistance - distance) / MathF.Max(0.01f, FarDistance - NearDistance), 0, 1);
        var side = distance < 0.01f ? 0 : Vector3.Dot(towards / distance, listener.Right) * 0.6f;
        gain *= 1 + (near - 1) * SpatialBlend;
        side *= SpatialBlend;
        return (gain * MathF.Min(1, 1 - side), gain * MathF.Min(1, 1 + side));
    }
}
