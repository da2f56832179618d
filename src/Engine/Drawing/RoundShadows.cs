/*
 * Gathers round shadows as squares in one shared list, so that they become a single item of the
 * draw queue. Clear starts a round, Add appends a square for each shadow, and Collect queues them
 * once at the end. The item carries the greatest distance of the round and the lights of the last
 * Add.
 */
using System.Numerics;
using Engine.Backend;

namespace Engine;

/// <summary>The soft shadows of all whom a view sees. They are drawn at once: in a crowd each thing to draw costs more than its pixels.</summary>
internal sealed class RoundShadows
{
    private static readonly Material s_material = new("RoundShadow");

    private readonly DrawList _squares = new();
    private LightPick _lights;
    private float _farthest;

    public void Clear()
    {
        _squares.Clear();
        _farthest = 0;
    }

    public void Add(Vector3 place, float radius, float distance, LightPick lights)
    {
        var first = _squares.Vertices.Count;
        (_lights, _farthest) = (lights, MathF.Max(_farthest, distance));
        _squares.Vertices.Add(new DrawVertex(place, new Vector2(-radius, 0), uint.MaxValue));
        _squares.Vertices.Add(new DrawVertex(place, new Vector2(-radius, 1), uint.MaxValue));
        _squares.Vertices.Add(new DrawVertex(place, new Vector2(radius, 1), uint.MaxValue));
        _squares.Vertices.Add(new DrawVertex(place, new Vector2(radius, 0), uint.MaxValue));
        // Two triangles share the square's diagonal; for the second shadow first is 4, which gives
        // 4, 5, 6 and 4, 6, 7.
        foreach (var corner in (ReadOnlySpan<int>)[0, 1, 2, 0, 2, 3]) _squares.Indices.Add(first + corner);
    }

    public void Collect(DrawQueue queue)
    {
        if (_squares.Indices.Count == 0) return;
        _squares.Commands.Add(new DrawCommand(0, _squares.Indices.Count));
        ref var item = ref queue.Add(s_material, _farthest);
        item.List = _squares;
        item.Lights = _lights;
    }
}
