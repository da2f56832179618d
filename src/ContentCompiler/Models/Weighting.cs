/*
 * Works out which bones move a point and how strongly. ByDistance turns each bone's distance to
 * the point into a pull, and Of keeps the strongest pulls and scales them by their sum.
 */
using System.Numerics;
using Engine;

namespace ContentCompiler.Models;

/// <summary>Ties corners to bones.</summary>
internal static class Weighting
{
    /// <summary>The four strongest, which then add up to 1.</summary>
    public static BoneWeight Of(params (int Bone, float Weight)[] pulls)
    {
        // The limit applies to the raw pull: from ByDistance, a bone more than about 3.16 away
        // drops out, as 1 / 3.16^4 is 0.01.
        var strongest = pulls.Where(pull => pull.Weight > 0.01f).OrderByDescending(pull => pull.Weight).Take(4).ToArray();
        var sum = strongest.Sum(pull => pull.Weight);
        return new BoneWeight(BoneAt(0), BoneAt(1), BoneAt(2), BoneAt(3), new Vector4(At(0), At(1), At(2), At(3)));

        byte BoneAt(int i) => i < strongest.Length ? (byte)strongest[i].Bone : (byte)0;
        // Pulls of 3 and 1 become 0.75 and 0.25; slots left over get weight 0.
        float At(int i) => i < strongest.Length ? strongest[i].Weight / sum : 0;
    }

    /// <summary>Bones pull the harder the nearer their limb lies.</summary>
    public static BoneWeight ByDistance(Vector3 point, Bone[] bones, Skeleton skeleton) =>
        Of([.. bones.Select(bone => (bone.Index, 1 / MathF.Pow(MathF.Max(0.01f, DistanceTo(bone, point, skeleton)), 4)))]);

    private static float DistanceTo(Bone bone, Vector3 point, Skeleton skeleton)
    {
        var end = skeleton.Bones.FirstOrDefault(child => child.Parent == bone)?.Position ?? bone.Position;
        var limb = end - bone.Position;
        // The share of the limb at which it comes nearest to the point, kept between its ends. A
        // bone without a child has no length, and 0 avoids dividing by it.
        var way = limb.LengthSquared() < 1e-8f ? 0 : Math.Clamp(Vector3.Dot(point - bone.Position, limb) / limb.LengthSquared(), 0, 1);
        return Vector3.Distance(point, bone.Position + limb * way);
    }
}
