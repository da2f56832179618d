/*
 * Swings the alpha of the object's Image, or of its TextGraphic when it has no Image, between
 * minAlpha and maxAlpha along the shared Pulse wave while active.
 */
using Engine.UI;

namespace Game;

/// <summary>Lets a picture, or else a text, fade in and out.</summary>
[Waiting("For effects; none needs it yet.")]
public sealed partial class AlphaVibrationEffect : Component
{
    public float minAlpha;
    public float maxAlpha = 1;
    public float vibrationCycleTime = 1;
    public bool isActiveOnStart = true;

    private Graphic? _graphic;
    private float _elapsedTime;
    private bool _isActive;

    public float InitialAlpha { get; set; }

    public void Activate() => Rest(true);

    public void Deactivate() => Rest(false);

    public void SetAlpha(float alpha)
    {
        if (_graphic) _graphic.Color = _graphic.Color.WithAlpha(alpha);
    }

    protected override void OnStarted()
    {
        _graphic = GetComponent<Image>() is { } image ? image : GetComponent<TextGraphic>();
        if (_graphic == null) return;
        InitialAlpha = _graphic.Color.A;
        if (isActiveOnStart) Activate();
    }

    protected override void OnFrame()
    {
        if (!_isActive) return;
        _elapsedTime += Clock.Delta;
        // From 0 to 1 with a cycle of 1 second, alpha is 0.5 after 0.25 seconds and 1 after 0.5.
        SetAlpha(minAlpha + (maxAlpha - minAlpha) * Pulse.At(_elapsedTime, vibrationCycleTime));
    }

    /// <summary>
    /// Does nothing until OnStarted has found a graphic. The elapsed time is kept, so a new
    /// activation resumes the wave where it stopped.
    /// </summary>
    private void Rest(bool isActive)
    {
        if (_graphic == null) return;
        _isActive = isActive;
        SetAlpha(InitialAlpha);
    }
}
