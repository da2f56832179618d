using System.Numerics;

namespace ContentCompiler.Models;

/// <summary>A joint of a resting body.</summary>
/// <param name="Position">In the model's space.</param>
/// <param name="Rotation">Its axes: −x runs along the limb, y to the front.</param>
internal sealed record Bone(string Name, int Index, Bone? Parent, Vector3 Position, Quaternion Rotation);
