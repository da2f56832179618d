/*
 * Answers ray, sweep, separation, overlap and nearest point queries against one collider. Convex
 * colliders go to the collision library with their Shape and world placement; for a mesh, the
 * sweep, separation and overlap queries collect the triangles near a given box and test them as
 * shapes of their own. Placement is read as it stands, so the collider must have followed its
 * transform before. Times are parts of the motion, from 0 to 1. The private overloads hold library
 * calls and settle which way a normal points.
 */
using System.Numerics;
using Jitter2.Collision;
using Jitter2.LinearMath;
using Maths;

namespace Engine;

/// <summary>Compares one collider with a ray, a moving shape or a point.</summary>
internal static class Narrow
{
    /// <summary>Rays without end are cut here, where no world reaches, so that times stay exact.</summary>
    public const float Farthest = 100_000;

    /// <summary>
    /// Shared by the mesh queries that collect faces, each of which clears and refills it, so they
    /// must run one at a time.
    /// </summary>
    private static readonly List<Triangle> s_faces = [];

    public static bool Raycast(Collider collider, Vector3 origin, Vector3 direction, float length, out RayHit hit)
    {
        hit = default;
        // Time runs over this vector: with length 8, a hit at time 0.25 lies 2 units away. An
        // endless length becomes Farthest.
        var motion = direction.Unit() * MathF.Min(length, Farthest);
        if (motion == default) return false;
        float time;
        Vector3 normal;
        if (collider is MeshCollider mesh)
        {
            if (!mesh.Triangles.Raycast(origin, motion, out time, out normal)) return false;
        }
        else
        {
            var from = origin.ToJitter();
            var found = NarrowPhase.RayCast(
                collider.Shape, collider.WorldRotation.ToJitter(), collider.WorldPosition.ToJitter(), from, motion.ToJitter(), out time, out var outwards);
            normal = outwards.ToVector();
            // A time past 1 lies beyond the ray's end, and a hit without a normal has no surface
            // direction to report.
            if (!found || time > 1 || normal == default) return false;
        }
        hit = new RayHit(collider, origin + motion * time, normal.Unit(), motion.Length() * time);
        return true;
    }

    /// <summary>The first time, in parts of the motion, at which the moving shape touches; the normal is zero for an overlap at the start.</summary>
    public static bool Sweep(Collider collider, in ConvexShape shape, Quaternion rotation, Vector3 from, Vector3 motion, in Box path, out Contact contact)
    {
        contact = default;
        if (collider is not MeshCollider mesh)
            return Sweep(collider.Shape, collider.WorldRotation, collider.WorldPosition, shape, rotation, from, motion, out contact);

        s_faces.Clear();
        mesh.Triangles.Collect(path, s_faces);
        var found = false;
        foreach (var face in s_faces)
        {
            // A shape that leaves through the back of a face is not held by it.
            if (Vector3.Dot(face.Cross, motion) > 0) continue;
            // Corners are taken relative to the start and the triangle is then placed there, which
            // keeps the numbers small far from the world's origin.
            var solid = ConvexShape.Triangle((face.A - from).ToJitter(), (face.B - from).ToJitter(), (face.C - from).ToJitter());
            if (!Sweep(solid, Quaternion.Identity, from, shape, rotation, from, motion, out var touched)) continue;
            // The earliest touch wins; of equal times the first found stays.
            if (found && touched.Time >= contact.Time) continue;
            contact = touched;
            found = true;
        }
        return found;
    }

    /// <summary>How far and where to the moving shape must go to be free of the collider; false when they do not overlap.</summary>
    public static bool Separate(Collider collider, in ConvexShape shape, Quaternion rotation, Vector3 at, in Box bounds, out Vector3 push)
    {
        push = default;
        if (collider is not MeshCollider mesh)
            return Separate(collider.Shape, collider.WorldRotation, collider.WorldPosition, shape, rotation, at, out push);

        s_faces.Clear();
        mesh.Triangles.Collect(bounds, s_faces);
        foreach (var face in s_faces)
        {
            var solid = ConvexShape.Triangle((face.A - at).ToJitter(), (face.B - at).ToJitter(), (face.C - at).ToJitter());
            if (!Separate(solid, Quaternion.Identity, at, shape, rotation, at, out var away)) continue;
            // Only pushes out of the front count, and the longest wins instead of a sum: 0.1 and
            // 0.25 give 0.25.
            if (Vector3.Dot(away, face.Cross) > 0 && away.LengthSquared() > push.LengthSquared()) push = away;
        }
        return push != default;
    }

    public static bool Overlaps(Collider collider, in ConvexShape shape, Quaternion rotation, Vector3 at, in Box bounds)
    {
        if (collider is not MeshCollider mesh)
        {
            return NarrowPhase.Overlap(
                collider.Shape, shape, collider.WorldRotation.ToJitter(), rotation.ToJitter(), collider.WorldPosition.ToJitter(), at.ToJitter());
        }
        s_faces.Clear();
        mesh.Triangles.Collect(bounds, s_faces);
        foreach (var face in s_faces)
        {
            var solid = ConvexShape.Triangle((face.A - at).ToJitter(), (face.B - at).ToJitter(), (face.C - at).ToJitter());
            // Both stand at zero because the corners are already relative to the shape's place.
            // Unlike in the sweep, the side of the face does not matter, and one overlapping face
            // is enough.
            if (NarrowPhase.Overlap(solid, shape, JQuaternion.Identity, rotation.ToJitter(), JVector.Zero, JVector.Zero)) return true;
        }
        return false;
    }

    public static Vector3 ClosestPoint(in ConvexShape shape, Vector3 position, Quaternion rotation, Vector3 point)
    {
        // The point is a sphere without radius; when the library finds no gap, the point lies
        // inside and is its own answer.
        var origin = ConvexShape.Sphere(0);
        var apart = NarrowPhase.Distance(
            shape, origin, rotation.ToJitter(), JQuaternion.Identity, position.ToJitter(), point.ToJitter(), out var nearest, out _, out _, out _);
        return apart ? nearest.ToVector() : point;
    }

    private static bool Sweep(
        in ConvexShape still, Quaternion stillRotation, Vector3 stillAt, in ConvexShape moving, Quaternion rotation, Vector3 from, Vector3 motion, out Contact contact)
    {
        contact = default;
        var hit = NarrowPhase.Sweep(
            moving, still, rotation.ToJitter(), stillRotation.ToJitter(), from.ToJitter(), stillAt.ToJitter(), motion.ToJitter(), JVector.Zero,
            out _, out var point, out var normal, out var time);
        if (!hit || time > 1) return false;
        // The moving shape comes first in this call, so the normal is turned round to point from
        // the still shape towards it.
        contact = new Contact(time, point.ToVector(), -normal.ToVector());
        return true;
    }

    private static bool Separate(
        in ConvexShape still, Quaternion stillRotation, Vector3 stillAt, in ConvexShape moving, Quaternion rotation, Vector3 at, out Vector3 push)
    {
        push = default;
        var known = NarrowPhase.Collision(
            still, moving, stillRotation.ToJitter(), rotation.ToJitter(), stillAt.ToJitter(), at.ToJitter(), out _, out _, out var normal, out var depth);
        if (!known || depth <= 0) return false;
        // With the still shape first, the normal already leads the moving one out: up with a depth
        // of 0.2 gives (0, 0.2, 0).
        push = normal.ToVector() * depth;
        return true;
    }

    internal readonly record struct Contact(float Time, Vector3 Point, Vector3 Normal);
}
