/*
 * Moves the object from its starting local position out along vibrationDirection and back once
 * each cycle, by unscaled time.
 */
using System.Numerics;

namespace Game;

/// <summary>Lets its object sway, also while the game's time stands still.</summary>
[Waiting("For effects; none needs it yet.")]
public sealed partial class PositionVibrationEffect : Component
{
    public Vector3 vibrationDirection = Vector3.UnitY;
    public float vibrationLength = 1;
    public float vibrationCycleTime = 1;

    private float _vibrationElapsedTime;
    private Vector3 _startPosition;

    protected override void OnStarted() => _startPosition = Transform.LocalPosition;

    protected override void OnFrame()
    {
        _vibrationElapsedTime += Clock.UnscaledDelta;
        // The pulse runs from 0 to 1, so the sway lies on one side of the start. The direction is
        // not normalised: its length multiplies vibrationLength.
        Transform.LocalPosition = _startPosition + vibrationDirection * (vibrationLength * Pulse.At(_vibrationElapsedTime, vibrationCycleTime));
    }
}
