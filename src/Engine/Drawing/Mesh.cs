using System.Numerics;

namespace Engine;

/// <summary>Triangles, clockwise seen from the front, with what a vertex carries; empty lists are left out.</summary>
public sealed class Mesh : EngineObject
{
    public Vector3[] Vertices { get; set; } = [];

    public Vector3[] Normals { get; set; } = [];

    public Vector2[] Uvs { get; set; } = [];

    /// <summary>Four bytes each, red first.</summary>
    public uint[] Colors { get; set; } = [];

    /// <summary>Vertex numbers in threes, one array for each material.</summary>
    public int[][] Triangles { get; set; } = [];

    /// <summary>For each vertex up to four bones and their weights, which add up to 1.</summary>
    public BoneWeight[] BoneWeights { get; set; } = [];

    /// <summary>Takes a vertex of the resting body into each bone's space.</summary>
    public Matrix4x4[] BindPoses { get; set; } = [];

    public BlendShape[] BlendShapes { get; set; } = [];
}
