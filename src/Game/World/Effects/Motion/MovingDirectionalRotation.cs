/*
 * Compares the position with that of the frame before and turns the object along the step between
 * them.
 */
using System.Numerics;

namespace Game;

/// <summary>Looks where it moves.</summary>
[Waiting("For effects; none needs it yet.")]
public sealed partial class MovingDirectionalRotation : Component
{
    private const float ShortestStepSquared = 0.001f;

    private Vector3 _prevPosition;

    protected override void OnStarted() => _prevPosition = Transform.Position;

    protected override void OnFrame()
    {
        var step = Transform.Position - _prevPosition;
        // The limit is squared, about 0.03 units a frame; shorter steps are not added up, so slow
        // movement leaves the rotation alone.
        if (step.LengthSquared() > ShortestStepSquared) Transform.WorldRotation = Rotation.Look(step);
        _prevPosition = Transform.Position;
    }
}
