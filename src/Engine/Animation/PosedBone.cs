using System.Numerics;

namespace Engine;

/// <summary>A transform that clips move, with its resting placement.</summary>
/// <param name="Parent">Where it hung when it was found; a piece that broke off is left alone.</param>
/// <param name="IntoParent">Takes a rotation or an offset along the animator's axes into those of the resting parent.</param>
/// <param name="Rotation">The resting rotation along the animator's axes.</param>
internal readonly record struct PosedBone(
    Transform Transform, Transform? Parent, Vector3 LocalPosition, Vector3 LocalScale, Quaternion IntoParent, Quaternion Rotation);
