using System.Numerics;

namespace Engine;

/// <summary>One live particle. Places are the world's, or the object's own when particles move with it.</summary>
internal struct Particle
{
    public Vector3 Position;
    public Vector3 Velocity;
    public Vector3 Rotation;
    public float Spin;
    public float Size;
    public float Age;
    public float Life;
}
