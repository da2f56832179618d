using System.Numerics;

namespace Game;

/// <summary>Places the object on a path, as far along as its percentage says.</summary>
[Waiting("For bodies; none needs it yet.")]
public sealed partial class SplinePathConstraint : Component
{
    public SplinePath? targetSplinePath;

    /// <summary>The object turns as the path does.</summary>
    public bool useRotationBasedTangent;
    public bool useFixedUpVector = true;

    /// <summary>Where the object is beside the path's point, and how it is turned there, in degrees.</summary>
    public Vector3 offsetPosition;
    public Vector3 offsetRotation;

    /// <summary>0 at the path's beginning, 100 at its end.</summary>
    public float percentage;

    private float _percentage;
    private SplinePath? _targetSplinePath;

    public void Simulate() => UpdateConstraint();

    public void UpdateConstraint()
    {
        if (!targetSplinePath) return;
        targetSplinePath.GetTrackerData(percentage * 0.01f, out var position, out var rotation, useFixedUpVector);
        Transform.Position = position + Vector3.Transform(offsetPosition, rotation);
        if (useRotationBasedTangent) Transform.WorldRotation = rotation * Rotation.FromEuler(offsetRotation);
    }

    protected override void OnEnabled() => (_percentage, _targetSplinePath) = (percentage, targetSplinePath);

    protected override void OnFrame()
    {
        if (percentage == _percentage && ReferenceEquals(targetSplinePath, _targetSplinePath)) return;
        (_percentage, _targetSplinePath) = (percentage, targetSplinePath);
        UpdateConstraint();
    }
}
