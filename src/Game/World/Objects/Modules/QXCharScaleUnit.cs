/*
 * Scales a character by a ratio of its usual size, moving from one ratio to another over time.
 * SetScaleRatioTransition only records start and target; OnFrame then advances the elapsed time,
 * shapes it through Progress and applies the result to the owning character.
 */
using System.Numerics;

namespace Game;

/// <summary>Lets a character grow with a wobble, and shrink smoothly.</summary>
[Waiting("For bodies; none needs it yet.")]
public partial class QXCharScaleUnit : QXCharUnitBase
{
    /// <summary>Seconds from one size to the next.</summary>
    [Authored] private float _scaleTransitionTime = 1;

    /// <summary>How often the size swings while it grows.</summary>
    [Authored] private float _scaleTransitionVibrationFrequency = 3;
    [Authored] private float _scaleTransitionVibrationScale = 0.5f;

    private bool _isScaleTransitioning;
    private float _scaleTransitionElapsedTime;
    private float _startScaleRatio = 1;
    private float _targetScaleRatio = 1;

    /// <summary>The character's usual scale.</summary>
    public Vector3 BaseLocalScale { get; set; } = Vector3.One;

    public float CurrentScaleRatio { get; private set; } = 1;

    public void SetScaleRatioTransition(float targetScaleRatio)
    {
        _targetScaleRatio = targetScaleRatio;
        _scaleTransitionElapsedTime = 0;
        // Starting from the ratio reached so far lets a new target interrupt a running transition
        // without a jump.
        _startScaleRatio = CurrentScaleRatio;
        _isScaleTransitioning = true;
    }

    public void UpdateScaleTransition()
    {
        if (!_isScaleTransitioning || _scaleTransitionTime <= 0) return;
        _scaleTransitionElapsedTime += Clock.Delta;
        var passed = _scaleTransitionElapsedTime / _scaleTransitionTime;
        _isScaleTransitioning = passed < 1;
        // The last step sets the target itself, since elapsed time overshoots and the swing need
        // not end at zero.
        SetRatio(_isScaleTransitioning ? _startScaleRatio + (_targetScaleRatio - _startScaleRatio) * Progress(passed) : _targetScaleRatio);
    }

    /// <summary>Back to the usual size.</summary>
    public void FinalizeForIngame() => SetRatio(1);

    protected override void OnFrame() => UpdateScaleTransition();

    /// <summary>
    /// Growing from 1 to 2 with the default values, a twelfth of the way gives about 0.58, below
    /// the start, and a quarter gives 1.75.
    /// </summary>
    private float Progress(float passed) => _targetScaleRatio > _startScaleRatio
        ? passed - _scaleTransitionVibrationScale * MathF.Sin(passed * 2 * _scaleTransitionVibrationFrequency * MathF.PI)
        : passed * passed;

    private void SetRatio(float ratio)
    {
        CurrentScaleRatio = ratio;
        // Without a live character only the ratio is kept.
        Owner.Live()?.SetScale(BaseLocalScale * ratio);
    }
}
