using Engine;
using Maths;

namespace Gallery.Bodies;

/// <summary>Shows its object from all sides.</summary>
internal sealed partial class Turntable : Component
{
    /// <summary>Degrees a second.</summary>
    public float Speed = 24;

    protected override void OnFrame() => Transform.LocalRotation = Rotation.FromEuler(0, Speed * Clock.Delta) * Transform.LocalRotation;
}
