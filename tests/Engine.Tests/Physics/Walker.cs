/*
 * Gives the tests a controller that turns Wish into motion. At wires it to a CharacterMotor, which
 * then asks it for velocity and for what counts as footing.
 */
using System.Numerics;

namespace Engine.Tests.Physics;

/// <summary>A motor that walks where the test says and falls when nothing is below.</summary>
internal sealed partial class Walker : Component, IMotorController
{
    public Vector3 Wish { get; set; }

    /// <summary>
    /// Null until At has added the motor, so create walkers through At.
    /// </summary>
    public CharacterMotor Motor { get; private set; } = null!;

    public static Walker At(Vector3 position)
    {
        var walker = new SceneObject("walker") { Layer = 8 }.AddComponent<Walker>();
        walker.Transform.Position = position;
        walker.Motor = walker.Owner.AddComponent<CharacterMotor>();
        walker.Motor.SetCapsule(0.4f, 1.8f, new Vector3(0, 0.9f, 0));
        walker.Motor.Controller = walker;
        return walker;
    }

    public void UpdateMotorRotation(ref Quaternion rotation, float seconds) { }

    /// <summary>
    /// On the ground the wish follows the slope. In the air it still steers, but upward speed is
    /// dropped before gravity is added: with 0.1 seconds, 2 becomes -1 and -3 becomes -4.
    /// </summary>
    public void UpdateMotorVelocity(ref Vector3 velocity, float seconds) => velocity = Motor.IsOnStableGround
        ? CharacterMotor.AlongSurface(Wish, Motor.GroundNormal)
        : Wish with { Y = MathF.Min(0, velocity.Y) - 10 * seconds };

    public bool IsColliderValid(Collider collider) => true;

    public bool IsFooting(Collider collider) => collider.Owner.Layer != Course.Crab;
}
