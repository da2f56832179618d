/*
 * Builds a bumpy ground of 100 by 100 cells with 300 houses on it, then sends the same 1,000
 * points through the engine's ray and sphere queries. BuildTown has to run first, as it also fills
 * the shared points. The last measurement answers the ground question by going through every
 * triangle, which shows what the engine's search saves.
 */
using System.Numerics;
using Engine;

namespace Bench;

/// <summary>Ground rays and sphere casts over a town's worth of ground and props.</summary>
[Bench("physics")]
internal static class PhysicsBench
{
    private const int Queries = 1000;
    private static readonly Vector3[] s_points = new Vector3[Queries];

    public static void Run(Report report)
    {
        using var host = new Host(new HostSettings());
        var ground = BuildTown();
        // One frame passes first, so that whatever it does with the new colliders stays out of the
        // times.
        host.Tick();
        var hits = 0;
        var rays = report.Time("1,000 ground rays", () =>
        {
            foreach (var point in s_points)
                if (Physics.Raycast(point, -Vector3.UnitY, float.PositiveInfinity, 1 << 19, out _)) hits++;
        });
        // The mask takes in houses (23) and ground (19). At height 2 the lowest point of the
        // sphere is 1.7, above the ground, which stays below 0.3.
        var spheres = report.Time("1,000 sphere casts", () =>
        {
            foreach (var point in s_points)
                if (Physics.SphereCast(point with { Y = 2 }, 0.3f, Vector3.UnitX, 5, 1 << 23 | 1 << 19, out _)) hits++;
        });
        report.Line($"together {rays.Milliseconds + spheres.Milliseconds:F2} ms, promised under 2 ms");
        report.Time("1,000 ground rays, every face tested", () =>
        {
            foreach (var point in s_points)
                if (TestEveryFace(ground, point)) hits++;
        });
        // Uses the count after the last query, so that the work behind it cannot be dropped as
        // unused.
        GC.KeepAlive(hits);
    }

    private static Mesh BuildTown()
    {
        const int Cells = 100;
        // A fixed seed gives the same town and points in each run; changing the order of the draws
        // changes both.
        var random = new Random(1);
        var vertices = new Vector3[(Cells + 1) * (Cells + 1)];
        // Row by row, 101 to a row: vertex 205 lies at x = 205 % 101 = 3 and z = 205 / 101 = 2.
        for (var i = 0; i < vertices.Length; i++) vertices[i] = new Vector3(i % (Cells + 1), random.NextSingle() * 0.3f, i / (Cells + 1));
        var corners = new List<int>();
        for (var z = 0; z < Cells; z++)
            for (var x = 0; x < Cells; x++)
            {
                var a = z * (Cells + 1) + x;
                // Two triangles to a cell: for x = 3, z = 2 they are 205, 306, 206 and 206, 306,
                // 307. TestEveryFace relies on this winding, in which Side is not negative for
                // points inside.
                corners.AddRange([a, a + Cells + 1, a + 1, a + 1, a + Cells + 1, a + Cells + 2]);
            }
        var mesh = new Mesh { Vertices = vertices, Triangles = [[.. corners]] };
        new SceneObject("ground") { Layer = 19 }.AddComponent<MeshCollider>().Mesh = mesh;
        for (var i = 0; i < 300; i++)
        {
            var house = new SceneObject("house") { Layer = 23 }.AddComponent<BoxCollider>();
            house.Transform.Position = new Vector3(random.NextSingle() * Cells, 1, random.NextSingle() * Cells);
            house.Size = new Vector3(2, 4, 2);
        }
        for (var i = 0; i < Queries; i++) s_points[i] = new Vector3(random.NextSingle() * Cells, 100, random.NextSingle() * Cells);
        return mesh;
    }

    private static bool TestEveryFace(Mesh mesh, Vector3 from)
    {
        var corners = mesh.Triangles[0];
        var found = false;
        for (var i = 0; i < corners.Length; i += 3)
        {
            var (a, b, c) = (mesh.Vertices[corners[i]], mesh.Vertices[corners[i + 1]], mesh.Vertices[corners[i + 2]]);
            // Height plays no part, and there is no early end: all 20,000 triangles are tested
            // even after a hit.
            found |= Side(a, b, from) >= 0 && Side(b, c, from) >= 0 && Side(c, a, from) >= 0;
        }
        return found;
    }

    /// <summary>
    /// The cross product on the ground plane: its sign tells the side of the line from a to b, and
    /// 0 means on it.
    /// </summary>
    private static float Side(Vector3 a, Vector3 b, Vector3 p) => (b.Z - a.Z) * (p.X - a.X) - (b.X - a.X) * (p.Z - a.Z);
}
