namespace Game;

public sealed partial class SoundManager
{
    /// <summary>The part of a clip that must have played before it may begin once more.</summary>
    private const float KEEP_RATIO = 0.001f;

    private readonly List<AudioSource> keepUIFXAudioSourceList = [];

    public bool IsVibrate => Preferences.GetInt("SoundVolume_Vibrate") == 1;

    public void Vibrate(HapticTypes type)
    {
        if (IsVibrate) QXVibrationManager.Haptic(type, defaultToRegularVibrate: false);
    }

    public void Play(Soundindex soundindex) => SourceOf(soundindex)?.Play();

    public void PlayDelayed(Soundindex soundindex, float delayTime) => SourceOf(soundindex)?.PlayDelayed(delayTime);

    public void Stop(Soundindex soundindex) => SourceOf(soundindex)?.Stop();

    /// <summary>Plays an effect of the interface, unless the same clip has only just begun.</summary>
    public void UIFXPlay(AudioSource? audioSource)
    {
        if (audioSource == null) return;
        var clip = audioSource.Clip.Live()?.Name;
        foreach (var begun in keepUIFXAudioSourceList)
            if (begun && begun.Clip.Live()?.Name == clip) return;
        audioSource.Group = effectMixerGroup;
        audioSource.Play();
        keepUIFXAudioSourceList.Add(audioSource);
    }

    /// <summary>Plays a sound of the interface that nothing else starts.</summary>
    public void UISoundPlay(AudioSource? audioSource)
    {
        if (audioSource == null) return;
        audioSource.PlayOnActivation = false;
        audioSource.Group = effectMixerGroup;
        audioSource.Play();
    }

    private AudioSource? SourceOf(Soundindex soundindex) => _soundInfoMap.GetValueOrDefault((int)soundindex)?.soundSource.Live();

    private void ForgetBegunEffects()
    {
        if (keepUIFXAudioSourceList.Count == 0) return;
        keepUIFXAudioSourceList.RemoveAll(static begun =>
            begun == null || !begun.IsPlaying || begun.Clip == null || begun.Time >= begun.Clip.Length * KEEP_RATIO);
    }
}
