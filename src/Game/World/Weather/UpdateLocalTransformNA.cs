using System.Numerics;

namespace Game;

/// <summary>Holds an object in its place, whatever an animation does with it.</summary>
[Waiting("For scenes; none needs it yet.")]
public sealed partial class UpdateLocalTransformNA : Component
{
    public Vector3 originalLocalPos;

    /// <summary>Degrees.</summary>
    public Vector3 origianlLoalRot;

    protected override void OnFrame()
    {
        Transform.LocalPosition = originalLocalPos;
        Transform.LocalRotation = Rotation.FromEuler(origianlLoalRot);
    }
}
