using System.Numerics;

namespace Game;

/// <summary>Follows another object's place along some of the axes.</summary>
[Waiting("For effects; none needs it yet.")]
public sealed partial class fxBone : Component
{
    /// <summary>How far it is from its own offset to the target, along each axis.</summary>
    public Vector3 followRatio;
    public Transform? target;
    public Vector3 offset;
    public bool X = true;
    public bool Y;
    public bool Z = true;

    protected override void OnLateFrame()
    {
        if (target == null) return;
        if (X) followRatio.X = 1;
        if (Y) followRatio.Y = 1;
        if (Z) followRatio.Z = 1;
        Transform.Position = offset + target.Position * Vector3.Clamp(followRatio, Vector3.Zero, Vector3.One);
    }
}
