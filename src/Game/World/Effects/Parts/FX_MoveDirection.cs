/*
 * Puts the object back to its parent's origin each time it is enabled, then moves it each frame at
 * a speed given along the parent's axes, or along its own without a parent. The first frame after
 * enabling also hands the object's angles to the particle systems in it and its children as their
 * start rotation.
 */
using System.Numerics;

namespace Game;

/// <summary>Lets its object drift, and its particles lie along the way.</summary>
[Waiting("For effects; none needs it yet.")]
public sealed partial class FX_MoveDirection : Component
{
    public float translationSpeedX, translationSpeedY;
    public float translationSpeedZ = 1;
    public float _moveForce = 1;

    private readonly List<Particles> ps = new(32);
    private bool _rotInited;

    protected override void OnEnabled()
    {
        Transform.SetLocal(Vector3.Zero, Quaternion.Identity, Vector3.One);
        _rotInited = false;
    }

    protected override void OnFrame()
    {
        if (!_rotInited) TurnParticles();
        var speed = new Vector3(translationSpeedX, translationSpeedY, translationSpeedZ);
        Transform.Position += (Transform.Parent ?? Transform).DirectionToWorld(speed) * (Clock.Delta * _moveForce);
    }

    private void TurnParticles()
    {
        _rotInited = true;
        ps.Clear();
        Owner.GetComponentsInChildren(ps);
        foreach (var particles in ps) particles.StartRotation = Transform.EulerAngles * Rotation.Radians;
    }
}
