/*
 * Builds an open ring of upright quads from a list of ground corners and gives it to the object's
 * MeshCollider, if there is one. OnEnabled supplies a default outline, OnStarted builds what is
 * not built yet, and OnFrame rebuilds when height or bottom differs from the values last noted. A
 * change to the corners or to the facing alone starts no rebuild.
 */
using System.Numerics;

namespace Game;

/// <summary>A wall around a part of the level: its corners on the ground, carried up to a height.</summary>
[Waiting("The service knows the triggers of a level.")]
public partial class LevelBoundary : Component
{
    private static readonly Vector3[] s_square = [new(-1, 0, -1), new(-1, 0, 1), new(1, 0, 1), new(1, 0, -1)];

    private Mesh? boundaryMesh;
    private float _height = 1;
    private float _bottom;

    public float height = 50;
    public float bottom;
    public List<Vector3> pointList = [];

    /// <summary>Keeps people out instead of in.</summary>
    public bool isflippedNormal;

    protected override void OnEnabled()
    {
        // Three corners are still too few: a triangle is replaced by the square too.
        if (pointList.Count <= 3)
        {
            pointList = [.. s_square];
            Build();
        }
        _height = height;
    }

    protected override void OnStarted()
    {
        if (boundaryMesh == null) Build();
    }

    protected override void OnFrame()
    {
        if (height == _height && bottom == _bottom) return;
        (_height, _bottom) = (height, bottom);
        Build();
    }

    private void Build()
    {
        var count = pointList.Count;
        var vertices = new Vector3[2 * count];
        var triangles = new List<int>(6 * count);
        for (var i = 0; i < count; i++)
        {
            vertices[i] = pointList[i] with { Y = bottom };
            vertices[count + i] = pointList[i] with { Y = height };
            var next = (i + 1) % count;
            // With four corners, 0–3 lie at the bottom and 4–7 above them. The last side (i = 3,
            // next = 0) closes the ring with 3, 7, 4 and 3, 4, 0; flipping reverses the winding.
            triangles.AddRange(isflippedNormal
                ? [i, count + next, count + i, i, next, count + next]
                : [i, count + i, count + next, i, count + next, next]);
        }
        boundaryMesh = new Mesh { Name = "boundary", Vertices = vertices, Triangles = [[.. triangles]] };
        boundaryMesh.RecalculateNormals();
        if (GetComponent<MeshCollider>() is { } collider) collider.Mesh = boundaryMesh;
    }
}
