using System.Numerics;

namespace Engine;

/// <summary>The bones that move a vertex, by their place in the mesh's bone list, the strongest first.</summary>
public readonly record struct BoneWeight(byte Bone0, byte Bone1, byte Bone2, byte Bone3, Vector4 Weights);
