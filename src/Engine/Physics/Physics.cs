/*
 * Answers ray, sweep and overlap questions in two stages. PhysicsWorld.Collect first fills the
 * shared list s_near with the colliders whose boxes the query can touch, sorted by Id; Narrow then
 * tests them one by one. The public casts and overlaps only turn their arguments into a shape, a
 * reach and a motion for FirstHit, AllHits and Overlaps, while Raycast has its own loop. Collect
 * clears s_near, so a query must be done with the list before another starts, and two threads must
 * not query at once.
 */
using System.Numerics;
using Maths;

namespace Engine;

/// <summary>
/// Asks what lies where. A mask has one bit for each layer. Results that fill a buffer come in a stable order, the oldest
/// collider first, and stop when it is full; an empty world answers "nothing hit".
/// </summary>
public static class Physics
{
    /// <summary>
    /// -1 has all 32 bits set, so the layer test in Collect passes for any layer.
    /// </summary>
    public const int AllLayers = -1;

    private static readonly List<Collider> s_near = [];

    private static PhysicsWorld World => Host.Current.Physics;

    /// <summary>The nearest collider that a ray meets.</summary>
    public static bool Raycast(
        Vector3 origin, Vector3 direction, float length, int mask, out RayHit hit, QueryOptions options = QueryOptions.None)
    {
        hit = default;
        var found = false;
        // A ray has no width, so its box is a single point. The length is capped because an
        // infinite one times a zero part of the direction would give NaN.
        World.Collect(new Box(origin, origin), direction.Unit() * MathF.Min(length, Narrow.Farthest), mask, (options & QueryOptions.Triggers) != 0, s_near);
        foreach (var collider in s_near)
        {
            // Skips a miss, and a hit that is no nearer than the best. With distances 5, 3, 3 the
            // second collider wins: on a tie the older one stays.
            if (!Narrow.Raycast(collider, origin, direction, length, out var next) || found && next.Distance >= hit.Distance) continue;
            hit = next;
            found = true;
        }
        return found;
    }

    /// <summary>The nearest collider between two points.</summary>
    public static bool Linecast(Vector3 from, Vector3 to, int mask, out RayHit hit) =>
        Raycast(from, to - from, Vector3.Distance(from, to), mask, out hit);

    /// <summary>The first collider that a moving sphere touches.</summary>
    public static bool SphereCast(
        Vector3 origin, float radius, Vector3 direction, float length, int mask, out RayHit hit, QueryOptions options = QueryOptions.None) =>
        FirstHit(ConvexShape.Sphere(radius), new Vector3(radius), Quaternion.Identity, origin, direction.Unit() * length, mask, options, out hit);

    /// <summary>Every collider that a moving sphere touches, each once.</summary>
    public static int SphereCast(
        Vector3 origin, float radius, Vector3 direction, float length, int mask, Span<RayHit> hits, QueryOptions options = QueryOptions.None) =>
        AllHits(ConvexShape.Sphere(radius), new Vector3(radius), Quaternion.Identity, origin, direction.Unit() * length, mask, options, hits);

    public static int OverlapSphere(Vector3 center, float radius, int mask, Span<Collider> found, QueryOptions options = QueryOptions.None) =>
        Overlaps(ConvexShape.Sphere(radius), new Vector3(radius), Quaternion.Identity, center, mask, options, found);

    /// <summary>
    /// The half diagonal serves as reach on each axis, so the search box holds the shape however it
    /// is turned: half size (1, 2, 2) gives 3.
    /// </summary>
    public static int OverlapBox(
        Vector3 center, Vector3 halfSize, Quaternion rotation, int mask, Span<Collider> found, QueryOptions options = QueryOptions.None) =>
        Overlaps(ConvexShape.Box(halfSize.ToJitter()), new Vector3(halfSize.Length()), rotation, center, mask, options, found);

    /// <summary>
    /// Keeps the nearest hit, and the oldest collider among equals. The reach must enclose the
    /// shape around its centre in the given rotation, or Collect leaves out colliders that the
    /// sweep would meet.
    /// </summary>
    private static bool FirstHit(
        in ConvexShape shape, Vector3 reach, Quaternion rotation, Vector3 from, Vector3 motion, int mask, QueryOptions options, out RayHit hit)
    {
        hit = default;
        var found = false;
        var start = new Box(from - reach, from + reach);
        World.Collect(start, motion, mask, (options & QueryOptions.Triggers) != 0, s_near);
        foreach (var collider in s_near)
        {
            if (!Touches(collider, shape, rotation, from, motion, start, options, out var next) || found && next.Distance >= hit.Distance) continue;
            hit = next;
            found = true;
        }
        return found;
    }

    private static int AllHits(
        in ConvexShape shape, Vector3 reach, Quaternion rotation, Vector3 from, Vector3 motion, int mask, QueryOptions options, Span<RayHit> hits)
    {
        var count = 0;
        var start = new Box(from - reach, from + reach);
        World.Collect(start, motion, mask, (options & QueryOptions.Triggers) != 0, s_near);
        foreach (var collider in s_near)
        {
            // Checked before the slot is used, so an empty buffer gives 0. Candidates come by age,
            // so a short buffer may lack the nearest hit.
            if (count == hits.Length) break;
            // Touches writes straight into the next free slot. A miss leaves a default there for
            // the next collider to overwrite, so only entries below the returned count mean
            // anything.
            if (Touches(collider, shape, rotation, from, motion, start, options, out hits[count])) count++;
        }
        return count;
    }

    private static int Overlaps(
        in ConvexShape shape, Vector3 reach, Quaternion rotation, Vector3 at, int mask, QueryOptions options, Span<Collider> found)
    {
        var count = 0;
        var bounds = new Box(at - reach, at + reach);
        // Without motion, Collect tests whether the boxes contain or touch a standing box instead
        // of following a path.
        World.Collect(bounds, Vector3.Zero, mask, (options & QueryOptions.Triggers) != 0, s_near);
        foreach (var collider in s_near)
        {
            if (count == found.Length) break;
            if (Narrow.Overlaps(collider, shape, rotation, at, bounds)) found[count++] = collider;
        }
        return count;
    }

    private static bool Touches(
        Collider collider, in ConvexShape shape, Quaternion rotation, Vector3 from, Vector3 motion, in Box start, QueryOptions options, out RayHit hit)
    {
        hit = default;
        if ((options & QueryOptions.StartOverlaps) != 0 && Narrow.Overlaps(collider, shape, rotation, from, start))
        {
            // An overlap has no contact to take a normal from, so it faces against the motion.
            // Distance 0 puts it ahead of whatever the sweep meets later.
            hit = new RayHit(collider, collider.ClosestPoint(from), -motion.Unit(), 0);
            return true;
        }
        // Comes after the overlap test, so a cast of length 0 can still report where it starts.
        if (motion == Vector3.Zero) return false;
        // The box passed here spans the start, the end and all between.
        if (!Narrow.Sweep(collider, shape, rotation, from, motion, start.Include(start.Move(motion)), out var contact)) return false;
        if (contact.Normal == default) return false;
        // The contact's time is a part of the motion: 0.25 of a motion 8 long gives distance 2.
        hit = new RayHit(collider, contact.Point, contact.Normal, motion.Length() * contact.Time);
        return true;
    }
}
