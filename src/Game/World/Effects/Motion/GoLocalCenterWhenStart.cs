/*
 * Scales the starting local position by the share of time that remains, then disables itself at
 * the parent's origin.
 */
using System.Numerics;

namespace Game;

/// <summary>Slides to its parent's middle.</summary>
[Waiting("For effects; none needs it yet.")]
public sealed partial class GoLocalCenterWhenStart : Component
{
    public float durationTime = 1;

    private float _remainTime;
    private Vector3 _initialLocalPosition;

    protected override void OnStarted()
    {
        (_initialLocalPosition, _remainTime) = (Transform.LocalPosition, durationTime);
        // OnFrame returns at once without time left, so the jump has to happen here.
        if (durationTime <= 0) Transform.LocalPosition = Vector3.Zero;
    }

    protected override void OnFrame()
    {
        if (_remainTime <= 0) return;
        _remainTime -= Clock.Delta;
        if (_remainTime <= 0)
        {
            _remainTime = 0;
            Enabled = false;
        }
        // With 0.5 of 2 seconds left, a quarter of the offset remains.
        Transform.LocalPosition = _initialLocalPosition * Math.Clamp(_remainTime / durationTime, 0, 1);
    }
}
