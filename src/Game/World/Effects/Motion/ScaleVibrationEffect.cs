/*
 * Swings the object's scale between two ratios by a pulse of the elapsed time, measured against
 * the scale it had at its start. OnStarted must take that scale before it activates, because
 * Activate and Deactivate both write it back and set the time to zero.
 */
using System.Numerics;

namespace Game;

/// <summary>Lets its object swell and shrink, also while the game's time stands still.</summary>
[Waiting("For effects; none needs it yet.")]
public sealed partial class ScaleVibrationEffect : Component
{
    public bool fixScaleZ;
    public Vector3 minScaleRatio = Vector3.One;
    public Vector3 maxScaleRatio = new(1.2f);
    public float vibrationCycleTime = 1;
    public bool isActiveOnStart = true;

    private float _elapsedTime;
    private bool _isActive;

    public Vector3 InitialScale { get; set; } = Vector3.One;

    public void Activate() => Rest(true);

    public void Deactivate() => Rest(false);

    protected override void OnStarted()
    {
        InitialScale = Transform.LocalScale;
        if (isActiveOnStart) Activate();
    }

    protected override void OnFrame()
    {
        if (!_isActive) return;
        _elapsedTime += Clock.UnscaledDelta;
        var scale = InitialScale * Vector3.Lerp(minScaleRatio, maxScaleRatio, Pulse.At(_elapsedTime, vibrationCycleTime));
        // With InitialScale (1, 1, 2) and a ratio of 1.2 this gives (1.2, 1.2, 2) instead of (1.2,
        // 1.2, 2.4).
        Transform.LocalScale = fixScaleZ ? scale with { Z = InitialScale.Z } : scale;
    }

    private void Rest(bool isActive)
    {
        (_isActive, _elapsedTime) = (isActive, 0);
        Transform.LocalScale = InitialScale;
    }
}
