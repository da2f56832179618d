namespace Game;

/// <summary>
/// Music. One is current and survives scene loads; when another takes over, it fades out and goes. All times are unscaled, so that
/// pauses and slow motion do not stretch them.
/// </summary>
public sealed partial class BgmSound : SoundObject
{
    /// <summary>The longest that fading out may take while another place is loaded: slow frames stretch it.</summary>
    private const float LongestFade = 15;

    /// <summary>Seconds from full volume to silence.</summary>
    public float fadeOutTime = 3;

    private bool _isFadingOut;
    private float _remainFadeOutTime;
    private float _fadeOutStartVolume;
    private VolumeDip _dip;

    /// <summary>The current music, or none.</summary>
    public static BgmSound? Instance { get; private set; }

    public AudioSource AudioSource { get; private set; } = null!;

    /// <summary>Makes a template's music the current one; the same music just plays on.</summary>
    public static void PlayBGM(SceneObject? bgmAsset)
    {
        if (bgmAsset == null) return;
        var clip = bgmAsset.GetComponent<AudioSource>().Live()?.Clip;
        if (Instance && clip && Instance.AudioSource.Clip == clip) return;
        if (Global.RecycleManager.GetInstance(bgmAsset, null, activate: true) is not { } next) return;
        FadeOutBGM();
        next.Owner.SurviveLoads();
        Instance = next.GetComponent<BgmSound>();
    }

    /// <summary>Lets the current music fade out; then there is none.</summary>
    public static void FadeOutBGM()
    {
        if (Instance) Instance.FadeOut();
        Instance = null;
    }

    public void FadeOut()
    {
        _isFadingOut = true;
        _remainFadeOutTime = fadeOutTime;
        _fadeOutStartVolume = AudioSource.Volume;
        // The place that it belongs to is mostly left: what nobody uses any more goes while this is still heard.
        AudioSource.KeepOnly(LongestFade);
        if (GetComponent<RecycleObject>() is { } recycled) recycled.ParentRecycleObjectPool = null;
    }

    /// <summary>Lowers the music for a while.</summary>
    /// <param name="volumeDownRatio">What is left of the volume meanwhile.</param>
    /// <param name="volumeDownTime">Seconds that it stays low, between the way down and the way back.</param>
    public void VolumeDown(float volumeDownRatio = 0.3f, float volumeDownTime = 1, float volumeDownInTime = 0.1f, float volumeDownOutTime = 0.1f) =>
        _dip = new VolumeDip(_dip.IsOver ? AudioSource.Volume : _dip.StartVolume, volumeDownRatio, volumeDownInTime, volumeDownTime, volumeDownOutTime);

    protected override void OnCreated()
    {
        audioMixerGroupType = AudioMixerGroupType.BGM;
        AudioSource = Owner.EnsureComponent<AudioSource>();
    }

    protected override void OnFrame()
    {
        if (_isFadingOut) ContinueFadeOut();
        else if (!_dip.IsOver) AudioSource.Volume = _dip.Advance(Clock.UnscaledDelta);
    }

    private void ContinueFadeOut()
    {
        _remainFadeOutTime -= Clock.UnscaledDelta;
        if (_remainFadeOutTime > 0) AudioSource.Volume = _remainFadeOutTime / fadeOutTime * _fadeOutStartVolume;
        else EngineObject.Destroy(Owner);
    }
}
