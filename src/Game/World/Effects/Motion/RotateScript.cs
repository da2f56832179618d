using System.Numerics;

namespace Game;

/// <summary>Turns its object like a wheel that faces the viewer.</summary>
[Waiting("For effects; none needs it yet.")]
public sealed partial class RotateScript : Component
{
    /// <summary>Degrees a second.</summary>
    public float speed = 1;

    protected override void OnFrame() => Transform.LocalEulerAngles += new Vector3(0, 0, speed * Clock.Delta);
}
