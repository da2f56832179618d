/*
 * Raises the exposure ratio of the camera's HDR output when enabled, lets it fade each frame, and
 * sets it to 1 when the duration is over or the component is disabled. Show sets the state and has
 * Apply write it, which does nothing outside the game or while there is no output.
 */
namespace Game;

/// <summary>Lights up the whole picture for a moment.</summary>
[Waiting("For effects; none needs it yet.")]
public sealed partial class lightningEffect : Component
{
    /// <summary>Seconds of real time.</summary>
    public float duration = 0.1f;

    /// <summary>How fast the light fades.</summary>
    public float lightningSpeed = 10;
    public float lightningIntensity = 100;

    private float _internallightninginten;
    private float _elapsedTime;
    private bool _isDisabled;

    protected override void OnEnabled() => Show(1, false);

    protected override void OnFrame()
    {
        if (_isDisabled) return;
        _elapsedTime += Clock.UnscaledDelta;
        if (_elapsedTime > duration)
        {
            Show(0, true);
            return;
        }
        // At speed 10 a frame of 0.02 seconds takes a fifth away, so 1 becomes 0.8 and then 0.64;
        // the clamp keeps a long frame from making it negative.
        _internallightninginten *= 1 - Math.Clamp(Clock.Delta * lightningSpeed, 0, 1);
        Apply();
    }

    protected override void OnDisabled() => Show(0, true);

    private void Show(float intensity, bool isOver)
    {
        (_internallightninginten, _isDisabled, _elapsedTime) = (intensity, isOver, 0);
        Apply();
    }

    private void Apply()
    {
        if (Global.IsInGame && Level.Instance.Live()?.GetGameMgr<BaseGameManager>()?.CameraMan.Live()?.HDROutput is { } output)
            output.ExposureRatio = lightningIntensity * _internallightninginten + 1;
    }
}
