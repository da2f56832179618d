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

    public void Clear()
    {
        Vertices.Clear();
        Indices.Clear();
        Commands.Clear();
        Version++;
    }
}
