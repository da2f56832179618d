using System.Numerics;

namespace Engine;

/// <summary>
/// Flat geometry that is drawn again and again until it changes: a canvas, an immediate pass. One vertex buffer, few commands.
/// </summary>
public sealed class DrawList
{
    public List<DrawVertex> Vertices { get; } = [];

    public List<int> Indices { get; } = [];

    public List<DrawCommand> Commands { get; } = [];

    /// <summary>Grows with each change; the drawing device uploads the list anew when it does.</summary>
    public int Version { get; private set; }

    /// <summary>What the drawing device keeps for this list.</summary>
    internal object? Device { get; set; }

    /// <summary>Adds a parallelogram by its lower left corner and two sides; the texture's part is given by its upper left corner and its lower right one.</summary>
    public void AddQuad(Vector3 corner, Vector3 right, Vector3 up, Vector2 uvMin, Vector2 uvMax, uint color)
    {
        var first = Vertices.Count;
        Vertices.Add(new DrawVertex(corner, new Vector2(uvMin.X, uvMax.Y), color));
        Vertices.Add(new DrawVertex(corner + up, uvMin, color));
        Vertices.Add(new DrawVertex(corner + up + right, new Vector2(uvMax.X, uvMin.Y), color));
        Vertices.Add(new DrawVertex(corner + right, uvMax, color));
        Indices.Add(first);
        Indices.Add(first + 1);
        Indices.Add(first + 2);
        Indices.Add(first);
        Indices.Add(first + 2);
        Indices.Add(first + 3);
    }

    public void Clear()
    {
        Vertices.Clear();
        Indices.Clear();
        Commands.Clear();
        Version++;
    }
}
