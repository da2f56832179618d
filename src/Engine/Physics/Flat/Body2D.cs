using System.Numerics;

namespace Engine;

/// <summary>Moves its object in the x-y plane by speed, gravity and pushes.</summary>
public sealed partial class Body2D : Component
{
    /// <summary>Light enough that a push of 200 lifts it by four units a second.</summary>
    private const float Mass = 200 * Clock.TickSeconds / 4;

    public Vector2 Velocity { get; set; }

    /// <summary>How strongly gravity pulls, 0 for what only glides.</summary>
    public float GravityScale { get; set; } = 1;

    /// <summary>Pushes for one physics tick.</summary>
    public void AddForce(Vector2 force) => Velocity += force * (Clock.TickSeconds / Mass);

    protected override void OnEnabled() => Host.Current.Flat.Add(this);

    protected override void OnDisabled() => Host.Current.Flat.Remove(this);

    internal void Move(Vector2 gravity)
    {
        Velocity += gravity * (GravityScale * Clock.TickSeconds);
        Transform.LocalPosition += new Vector3(Velocity * Clock.TickSeconds, 0);
    }
}
