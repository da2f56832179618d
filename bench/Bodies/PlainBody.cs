/*
 * Computes one body's pose straight from the clip, without the Animator. Animate blends two
 * neighbouring frames into rotations by bone name, PlaceOf turns them into a matrix for each bone,
 * and Bend weighs the vertices by those matrices.
 */
using System.Numerics;
using Engine;

namespace Bench.Bodies;

/// <summary>The same work as one would first write it: bones by name, matrices up the tree for each bone, new arrays every frame.</summary>
internal static class PlainBody
{
    public static Vector3[] Animate(Mannequin body, float time, bool skin)
    {
        var clip = Mannequin.Clip;
        // Wraps around at the end: 1.5 seconds at 30 frames a second is frame 45, which in a clip
        // of 31 frames is 14.
        var frame = (int)(time * clip.FramesPerSecond) % clip.FrameCount;
        var turns = new Dictionary<string, Quaternion>();
        for (var i = 0; i < clip.Turned.Length; i++)
            turns[clip.Turned[i]] = Quaternion.Slerp(
                clip.Rotations[frame * clip.Turned.Length + i], clip.Rotations[(frame + 1) % clip.FrameCount * clip.Turned.Length + i], 0.5f);

        var matrices = body.Bones.Select(bone => PlaceOf(bone, turns)).ToArray();
        // Bend is lazy, so its work happens only while this spread fills the array.
        return skin ? [.. body.Parts.SelectMany(part => Bend(part.Mesh!, matrices))] : [];
    }

    private static Matrix4x4 PlaceOf(Transform bone, Dictionary<string, Quaternion> turns)
    {
        var turn = turns.TryGetValue(bone.Name, out var found) ? found : bone.LocalRotation;
        var local = Matrix4x4.CreateFromQuaternion(turn) * Matrix4x4.CreateTranslation(bone.LocalPosition);
        // Climbs to the root anew for each bone; an object that the clip does not turn keeps its
        // own rotation.
        return bone.Parent is { } parent ? local * PlaceOf(parent, turns) : local;
    }

    private static IEnumerable<Vector3> Bend(Mesh mesh, Matrix4x4[] bones)
    {
        for (var i = 0; i < mesh.Vertices.Length; i++)
        {
            var weight = mesh.BoneWeights[i];
            yield return Vector3.Transform(mesh.Vertices[i], bones[weight.Bone0]) * weight.Weights.X
                + Vector3.Transform(mesh.Vertices[i], bones[weight.Bone1]) * weight.Weights.Y
                + Vector3.Transform(mesh.Vertices[i], bones[weight.Bone2]) * weight.Weights.Z
                + Vector3.Transform(mesh.Vertices[i], bones[weight.Bone3]) * weight.Weights.W;
        }
    }
}
