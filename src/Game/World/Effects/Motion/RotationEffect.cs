/*
 * Adds a small turn about the chosen axis to the local rotation in each frame, in proportion to
 * the time passed.
 */
namespace Game;

/// <summary>Turns its object about one of its own axes.</summary>
public sealed partial class RotationEffect : Component
{
    public enum RotationAxis
    {
        X = 0,
        Y = 1,
        Z = 2,
    }

    public RotationAxis rotationAxis = RotationAxis.Y;

    /// <summary>Degrees a second.</summary>
    public float rotationSpeed = 100;

    protected override void OnFrame()
    {
        var degrees = rotationSpeed * Clock.Delta;
        // Multiplying on the right turns about the object's own, already turned axis. At 100
        // degrees a second, a frame of 0.02 seconds adds 2 degrees.
        Transform.LocalRotation *= rotationAxis switch
        {
            RotationAxis.X => Rotation.FromEuler(degrees, 0),
            RotationAxis.Y => Rotation.FromEuler(0, degrees),
            _ => Rotation.FromEuler(0, 0, degrees),
        };
    }
}
