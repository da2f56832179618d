/*
 * Makes the static colliders that the physics tests walk on, bump into and query. Box and Hills
 * each create a new scene object on a layer, shape its collider and return it, so that a test can
 * still move it or turn it into a trigger. The layer constants let queries mask out walls and let
 * Walker refuse to stand on crabs.
 */
using System.Numerics;
using Maths;

namespace Engine.Tests.Physics;

/// <summary>Builds ground, walls and slopes for the physics tests.</summary>
internal static class Course
{
    public const int Ground = 19;
    public const int Wall = 23;
    public const int Crab = 9;

    public static Collider Box(Vector3 center, Vector3 size, int layer = Ground, float pitch = 0)
    {
        var box = new SceneObject("box") { Layer = layer }.AddComponent<BoxCollider>();
        box.Transform.SetPositionAndRotation(center, Rotation.FromEuler(pitch, 0));
        box.Size = size;
        return box;
    }

    /// <summary>A wavy ground of triangles that spans from 0 to 40 in both directions.</summary>
    public static Collider Hills(Func<float, float, float> height)
    {
        const int Cells = 40;
        var vertices = new Vector3[(Cells + 1) * (Cells + 1)];
        for (var i = 0; i < vertices.Length; i++)
        {
            // Vertices lie row by row, 41 to a row: index 42 gives z = 1 and x = 1.
            var (z, x) = Math.DivRem(i, Cells + 1);
            vertices[i] = new Vector3(x, height(x, z), z);
        }
        var corners = new List<int>();
        for (var z = 0; z < Cells; z++)
            for (var x = 0; x < Cells; x++)
            {
                var a = z * (Cells + 1) + x;
                // Two triangles for each cell, wound alike so that both face up. The first cell
                // gives 0, 41, 1 and 1, 41, 42, which share the edge from 1 to 41.
                corners.AddRange([a, a + Cells + 1, a + 1, a + 1, a + Cells + 1, a + Cells + 2]);
            }
        var ground = new SceneObject("hills") { Layer = Ground }.AddComponent<MeshCollider>();
        ground.Mesh = new Mesh { Vertices = vertices, Triangles = [[.. corners]] };
        return ground;
    }
}
