using System.Numerics;

namespace Engine.UI;

/// <summary>The triangles of one graphic in its rectangle's space, kept until it changes.</summary>
public sealed class Shape
{
    private DrawVertex[] _vertices = [];
    private int[] _indices = [];
    private ShapePart[] _parts = [];
    private int _vertexCount;
    private int _indexCount;
    private int _partCount;

    /// <summary>What copies were put beneath; kept for the next time, since texts with an edge change often.</summary>
    private Shape? _top;

    public ReadOnlySpan<DrawVertex> Vertices => _vertices.AsSpan(0, _vertexCount);

    public ReadOnlySpan<int> Indices => _indices.AsSpan(0, _indexCount);

    internal ReadOnlySpan<ShapePart> Parts => _parts.AsSpan(0, _partCount);

    public void Clear() => _vertexCount = _indexCount = _partCount = 0;

    /// <summary>What is added from now on is drawn with this texture.</summary>
    public void Use(Texture? texture)
    {
        if (_partCount > 0 && ReferenceEquals(_parts[_partCount - 1].Texture, texture)) return;
        if (_partCount == _parts.Length) Array.Resize(ref _parts, Math.Max(1, _partCount * 2));
        _parts[_partCount++] = new ShapePart(texture, _indexCount);
    }

    /// <summary>Adds a corner and answers its number.</summary>
    public int Add(Vector2 position, Vector2 uv, uint color) => Add(new DrawVertex(new Vector3(position, 0), uv, color));

    public int Add(in DrawVertex vertex)
    {
        if (_vertexCount == _vertices.Length) Array.Resize(ref _vertices, Math.Max(4, _vertexCount * 2));
        _vertices[_vertexCount] = vertex;
        return _vertexCount++;
    }

    public void AddTriangle(int a, int b, int c)
    {
        if (_indexCount + 3 > _indices.Length) Array.Resize(ref _indices, Math.Max(6, _indexCount * 2));
        _indices[_indexCount++] = a;
        _indices[_indexCount++] = b;
        _indices[_indexCount++] = c;
    }

    /// <summary>An upright rectangle; the texture's first coordinates belong to its upper left corner.</summary>
    public void AddQuad(Vector2 min, Vector2 max, Vector2 uvMin, Vector2 uvMax, uint color)
    {
        var first = Add(new Vector2(min.X, max.Y), uvMin, color);
        Add(max, new Vector2(uvMax.X, uvMin.Y), color);
        Add(new Vector2(max.X, min.Y), uvMax, color);
        Add(min, new Vector2(uvMin.X, uvMax.Y), color);
        AddTriangle(first, first + 1, first + 2);
        AddTriangle(first, first + 2, first + 3);
    }

    /// <summary>Puts moved copies in one colour beneath what was added so far.</summary>
    internal void AddBeneath(ReadOnlySpan<Vector2> moves, uint color)
    {
        var top = _top ??= new Shape();
        top.Clear();
        top.AddCopy(this, Vector2.Zero, null);
        Clear();
        foreach (var move in moves) AddCopy(top, move, color);
        AddCopy(top, Vector2.Zero, null);
    }

    private void AddCopy(Shape shape, Vector2 move, uint? color)
    {
        var first = _vertexCount;
        foreach (ref readonly var vertex in shape.Vertices)
        {
            // The copy is as transparent as what it lies beneath.
            var tint = color is { } c ? c & 0xFFFFFF | (c >> 24) * (vertex.Color >> 24) / 255 << 24 : vertex.Color;
            Add(new DrawVertex(vertex.Position + new Vector3(move, 0), vertex.Uv, tint));
        }
        var indices = shape.Indices;
        var parts = shape.Parts;
        for (var part = 0; part < parts.Length; part++)
        {
            Use(parts[part].Texture);
            var end = part + 1 < parts.Length ? parts[part + 1].FirstIndex : indices.Length;
            for (var i = parts[part].FirstIndex; i < end; i += 3) AddTriangle(first + indices[i], first + indices[i + 1], first + indices[i + 2]);
        }
    }
}
