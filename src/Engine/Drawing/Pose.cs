namespace Engine;

/// <summary>The vertices of a mesh as bones and shapes bent them, in the world. They are drawn with the mesh's own surface.</summary>
public sealed class Pose(Mesh mesh)
{
    public Mesh Mesh { get; } = mesh;

    /// <summary>One for each vertex of the mesh; call <see cref="Changed"/> after writing.</summary>
    public PosedVertex[] Vertices { get; } = new PosedVertex[mesh.Vertices.Length];

    /// <summary>0 before the first pose; grows with each one, so that the device takes it once.</summary>
    public int Version { get; private set; }

    /// <summary>What the drawing device keeps for this pose.</summary>
    internal object? Device { get; set; }

    public void Changed() => Version++;
}
