/*
 * Copies the object's Euler angles, multiplied by Rotation.Radians, each frame to the start
 * rotation of the particles found at the start; without particles nothing happens.
 */
namespace Game;

/// <summary>Lets particles be born turned as their object is.</summary>
[Waiting("For effects; none needs it yet.")]
public sealed partial class ParticleSystemController : Component
{
    public bool syncStartRotation3D = true;

    private Particles? _particleSystem;

    protected override void OnStarted() => _particleSystem = GetComponent<Particles>();

    protected override void OnFrame()
    {
        if (syncStartRotation3D && _particleSystem) _particleSystem.StartRotation = Transform.EulerAngles * Rotation.Radians;
    }
}
