/*
 * Poses a mesh in passes over the caller's span: resting vertices are copied in, weighted blend
 * shape offsets added, then every vertex is moved by a bone matrix. Offsets are in the resting
 * mesh's space, so they must be added before the bones move anything. The span's length sets how
 * many vertices are posed.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Maths;

namespace Engine;

/// <summary>Bends meshes: blend shapes first, then the bones' weighted pull. Touches nothing but its arguments, so it runs on any thread.</summary>
internal static class Skinning
{
    /// <param name="bones">For each bone the way from the resting mesh to where its vertices are now.</param>
    /// <param name="bonesPerVertex">1 or 2 take only the strongest bones into account.</param>
    public static void Bend(Mesh mesh, ReadOnlySpan<Matrix4x4> bones, ReadOnlySpan<float> blendWeights, int bonesPerVertex, Span<PosedVertex> into)
    {
        ReadOnlySpan<Vector3> vertices = mesh.Vertices;
        ReadOnlySpan<Vector3> normals = mesh.Normals;
        ReadOnlySpan<BoneWeight> weights = mesh.BoneWeights;
        for (var i = 0; i < into.Length; i++) into[i] = new PosedVertex(vertices[i], i < normals.Length ? normals[i] : Vector3.UnitY);
        AddShapes(mesh, blendWeights, into);
        // Without bone weights the whole mesh follows the first matrix, so one is needed even
        // then.
        if (weights.Length == 0)
        {
            for (var i = 0; i < into.Length; i++) Move(ref into[i], bones[0]);
            return;
        }
        for (var i = 0; i < into.Length; i++)
        {
            ref readonly var weight = ref weights[i];
            // Counts on weights sorted strongest first; the first bone then pulls fully, whatever
            // its weight.
            if (bonesPerVertex == 1 || weight.Weights.X >= 0.999f) Move(ref into[i], bones[weight.Bone0]);
            else Move(ref into[i], Mix(weight, bones, bonesPerVertex));
        }
    }

    private static void AddShapes(Mesh mesh, ReadOnlySpan<float> blendWeights, Span<PosedVertex> into)
    {
        for (var shape = 0; shape < blendWeights.Length; shape++)
        {
            // Weights are percentages and not clamped: 50 adds half of each offset, 150
            // overshoots. Normals stay as they were.
            var weight = blendWeights[shape] / 100;
            if (weight == 0) continue;
            ReadOnlySpan<Vector3> offsets = mesh.BlendShapes[shape].Offsets;
            for (var i = 0; i < into.Length; i++) into[i].Position += offsets[i] * weight;
        }
    }

    private static Matrix4x4 Mix(in BoneWeight weight, ReadOnlySpan<Matrix4x4> bones, int bonesPerVertex)
    {
        var w = weight.Weights;
        if (bonesPerVertex == 2 || w.Z == 0)
        {
            // Scales the two weights to a sum of 1: 0.6 and 0.2 give 0.25, so the first bone keeps
            // 0.75. Unscaled, the dropped share would shrink the vertex towards the origin.
            var second = w.Y / (w.X + w.Y);
            return Matrix4x4.Lerp(bones[weight.Bone0], bones[weight.Bone1], second);
        }
        // Nothing is rescaled here, so the weights must already sum to 1.
        var mixed = bones[weight.Bone0] * w.X + bones[weight.Bone1] * w.Y + bones[weight.Bone2] * w.Z;
        return w.W == 0 ? mixed : mixed + bones[weight.Bone3] * w.W;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static void Move(ref PosedVertex vertex, in Matrix4x4 m) =>
        vertex = new PosedVertex(Vector3.Transform(vertex.Position, m), Vector3.TransformNormal(vertex.Normal, m));
}
