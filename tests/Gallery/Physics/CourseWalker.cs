/*
 * Drives a character motor along a fixed course. On start the component adds the motor to its own
 * object and hands itself over as controller, and the motor's callbacks then supply the velocity
 * from the position and the ground below. Apart from that, each frame may drop a bead to mark the
 * way walked.
 */
using System.Numerics;
using Engine;
using Maths;

namespace Gallery.Physics;

/// <summary>Walks straight on until a wall turns it aside, and leaves a bead every half second.</summary>
internal sealed partial class CourseWalker : Component, IMotorController
{
    private CharacterMotor _motor = null!;
    private Mesh _bead = null!;
    private float _sinceBead;

    public Material? Bead;

    protected override void OnStarted()
    {
        _bead = Props.Ball(0.09f, new Color(1, 0.85f, 0.4f), 8);
        _motor = Owner.AddComponent<CharacterMotor>();
        _motor.SetCapsule(0.35f, 1.7f, new Vector3(0, 0.85f, 0));
        _motor.Controller = this;
    }

    protected override void OnFrame()
    {
        _sinceBead += Clock.Delta;
        // The rest is dropped with the reset, so the gap is rounded up to whole frames: at 0.04 s
        // a frame, a bead falls every 0.16 s.
        if (_sinceBead < 0.15f) return;
        _sinceBead = 0;
        Stage.Add(_bead, Bead, Transform.Position + new Vector3(0, 0.15f, 0), "Bead").CastsShadows = false;
    }

    public void UpdateMotorRotation(ref Quaternion rotation, float seconds) { }

    public void UpdateMotorVelocity(ref Vector3 velocity, float seconds)
    {
        var wish = new Vector3(3.5f, 0, Transform.Position.X > 10 ? 1.5f : 0);
        // In the air any upward speed is first cut to 0, then gravity is added: a Y of 2 becomes
        // -0.24 after 0.02 s.
        velocity = _motor.IsOnStableGround ? CharacterMotor.AlongSurface(wish, _motor.GroundNormal) : wish with { Y = MathF.Min(0, velocity.Y) - 12 * seconds };
    }

    public bool IsColliderValid(Collider collider) => true;
}
