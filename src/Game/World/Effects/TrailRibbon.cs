/*
 * Turns the edges of a trail into a strip of triangles with two corners per edge. Build measures
 * both sides, sets width, colour and texture place of each corner by its share of the length, and
 * hands the arrays to Mesh. Grow replaces the arrays only when the edges outgrow them, so the
 * triangles span the whole room and Build has to cover the spare corners. Clear empties the mesh
 * but keeps the arrays for the next Build.
 */
using System.Numerics;

namespace Game;

/// <summary>The mesh through the edges of a trail. It keeps its room, and lays what it does not need into the last corner.</summary>
internal sealed class TrailRibbon
{
    private Vector3[] _vertices = [];
    private Vector2[] _uvs = [];
    private uint[] _colors = [];
    private int[][] _triangles = [[]];

    public Mesh Mesh { get; } = new();

    public void Clear()
    {
        if (Mesh.Vertices.Length == 0) return;
        (Mesh.Vertices, Mesh.Triangles) = ([], []);
    }

    /// <param name="edges">Newest first; fewer than two make nothing.</param>
    public void Build(List<TrailPosition> edges, Curve width, Gradient color)
    {
        if (edges.Count < 2)
        {
            Clear();
            return;
        }
        if (_vertices.Length < edges.Count * 2) Grow(edges.Count);

        // The whole lengths come first because each share divides by them. The sides are measured
        // apart, as they differ in a turn: steps of 1 and 3 give the shares 0, 0.25 and 1.
        float starts = 0, ends = 0;
        for (var i = 1; i < edges.Count; i++)
        {
            starts += Vector3.Distance(edges[i].Start, edges[i - 1].Start);
            ends += Vector3.Distance(edges[i].End, edges[i - 1].End);
        }
        float alongStart = 0, alongEnd = 0;
        for (var i = 0; i < edges.Count; i++)
        {
            if (i > 0)
            {
                alongStart += Vector3.Distance(edges[i].Start, edges[i - 1].Start);
                alongEnd += Vector3.Distance(edges[i].End, edges[i - 1].End);
            }
            // A side that turns on the spot has no length to go by.
            var ts = starts > 0 ? alongStart / starts : 0;
            var te = ends > 0 ? alongEnd / ends : 0;
            var middle = (edges[i].Start + edges[i].End) / 2;
            var half = (edges[i].End - edges[i].Start) / 2;
            (_vertices[i * 2], _vertices[i * 2 + 1]) = (middle - half * width.At(ts), middle + half * width.At(te));
            (_colors[i * 2], _colors[i * 2 + 1]) = (color.At(ts).ToBytes(), color.At(te).ToBytes());
            (_uvs[i * 2], _uvs[i * 2 + 1]) = (new Vector2(ts, 0), new Vector2(te, 1));
        }
        // With the spare corners all on the last one, their triangles have no area; otherwise
        // leftovers of a longer trail would show.
        _vertices.AsSpan(edges.Count * 2).Fill(_vertices[edges.Count * 2 - 1]);
        (Mesh.Vertices, Mesh.Triangles, Mesh.Colors, Mesh.Uvs) = (_vertices, _triangles, _colors, _uvs);
    }

    private void Grow(int edges)
    {
        // Rounds up to a multiple of 16 edges. The array holds two corners per edge, so regrowing
        // at least doubles the room: 5 edges give room for 16, and 17 edges then give room for 32.
        var room = Math.Max(edges, _vertices.Length) + 15 & ~15;
        (_vertices, _uvs, _colors) = (new Vector3[room * 2], new Vector2[room * 2], new uint[room * 2]);
        var triangles = new int[(room - 1) * 6];
        for (var i = 0; i < room - 1; i++)
        {
            var corner = i * 2;
            (triangles[i * 6], triangles[i * 6 + 1], triangles[i * 6 + 2]) = (corner, corner + 1, corner + 2);
            (triangles[i * 6 + 3], triangles[i * 6 + 4], triangles[i * 6 + 5]) = (corner + 1, corner + 3, corner + 2);
        }
        _triangles = [triangles];
    }
}
