using System.Numerics;

namespace Game;

/// <summary>Moves an object along a path, faster and faster if wanted, and leaves it at the path's end.</summary>
[Waiting("For bodies; none needs it yet.")]
public sealed partial class SimpleSplinePathConstraint : Component
{
    public SplinePath? targetSplinePath;

    /// <summary>The object turns as the path does.</summary>
    public bool useRotationBasedTangent;
    public bool useFixedUpVector = true;

    /// <summary>Where the object is beside the path's point, and how it is turned there.</summary>
    public Vector3 offsetPosition;
    public Vector3 offsetRotation;

    /// <summary>Whole paths in a second.</summary>
    public float initialSpeed = 1;
    public float acceleration;

    private float _speed;
    private float _percentage;
    private SplinePath? _targetSplinePath;
    private bool _isNeedToUpdate = true;

    /// <summary>0 at the path's beginning, 100 at its end.</summary>
    public float Percentage
    {
        get => _percentage;
        set
        {
            _isNeedToUpdate |= value != _percentage;
            _percentage = value;
        }
    }

    public void UpdatePercentage(float deltaTime)
    {
        _speed += deltaTime * acceleration;
        Percentage += deltaTime * _speed * 100;
    }

    public void UpdateConstraint()
    {
        if (_targetSplinePath == null) return;
        _targetSplinePath.GetTrackerData(_percentage * 0.01f, out var position, out var rotation, useFixedUpVector);
        Transform.Position = position + Vector3.Transform(offsetPosition, rotation);
        if (useRotationBasedTangent) Transform.WorldRotation = rotation * Rotation.FromEuler(offsetRotation);
        _isNeedToUpdate = false;
    }

    public void Simulate(float deltaTime)
    {
        UpdatePercentage(deltaTime);
        UpdateConstraint();
    }

    /// <summary>Back to the beginning with the next step.</summary>
    public void Restart()
    {
        _speed = initialSpeed;
        Percentage = 0;
    }

    protected override void OnEnabled()
    {
        _speed = initialSpeed;
        _targetSplinePath = targetSplinePath;
    }

    protected override void OnFrame()
    {
        UpdatePercentage(Clock.Delta);
        if (targetSplinePath != _targetSplinePath)
        {
            _targetSplinePath = targetSplinePath;
            _isNeedToUpdate = true;
        }
        if (_isNeedToUpdate) UpdateConstraint();
    }
}
