using System.Numerics;
using Maths;

namespace Engine;

/// <summary>
/// Triangles, clockwise seen from the front, with what a vertex carries; empty lists are left out. Call <see cref="Changed"/> after
/// writing into the arrays themselves.
/// </summary>
public sealed class Mesh : EngineObject
{
    private Vector3[] _vertices = [];
    private Bounds? _bounds;

    public Vector3[] Vertices
    {
        get => _vertices;
        set
        {
            _vertices = value;
            Changed();
        }
    }

    public Vector3[] Normals
    {
        get;
        set
        {
            field = value;
            Version++;
        }
    } = [];

    /// <summary>Texture coordinates, (0, 0) at the picture's top left.</summary>
    public Vector2[] Uvs
    {
        get;
        set
        {
            field = value;
            Version++;
        }
    } = [];

    /// <summary>Four bytes each, red first.</summary>
    public uint[] Colors
    {
        get;
        set
        {
            field = value;
            Version++;
        }
    } = [];

    /// <summary>Vertex numbers in threes, one array for each material.</summary>
    public int[][] Triangles
    {
        get;
        set
        {
            field = value;
            Version++;
        }
    } = [];

    /// <summary>For each vertex up to four bones and their weights, which add up to 1.</summary>
    public BoneWeight[] BoneWeights { get; set; } = [];

    /// <summary>Takes a vertex of the resting body into each bone's space.</summary>
    public Matrix4x4[] BindPoses { get; set; } = [];

    /// <summary>What the objects of the bones are called, in the order of the bind poses.</summary>
    public string[] BoneNames { get; set; } = [];

    public BlendShape[] BlendShapes { get; set; } = [];

    /// <summary>The box around the vertices, worked out when they change, or set by hand.</summary>
    public Bounds Bounds
    {
        get => _bounds ??= Bounds.Around(_vertices);
        set => _bounds = value;
    }

    /// <summary>The next simpler form, which is drawn where nobody can tell it from this one.</summary>
    public Mesh? Coarser { get; set; }

    /// <summary>How far the surface of a simpler form may lie beside the real one.</summary>
    public float Error { get; set; }

    /// <summary>How long each side of a tile of ground is, which the low quality may show as a picture of itself; 0 for other things.</summary>
    public float TileSize { get; set; }

    /// <summary>What of a tile stands out too far to lie in its picture.</summary>
    public Mesh? Standing { get; set; }

    /// <summary>Pictures of a tile, one for each way in which the sun has fallen on it.</summary>
    internal List<GroundPicture> Pictures { get; } = [];

    internal int Version { get; private set; }

    /// <summary>What the drawing device keeps for this mesh.</summary>
    internal object? Device { get; set; }

    /// <summary>Has the arrays drawn as they are now.</summary>
    public void Changed()
    {
        _bounds = null;
        Version++;
    }

    internal int TriangleCount
    {
        get
        {
            var corners = 0;
            foreach (var part in Triangles) corners += part.Length;
            return corners / 3;
        }
    }

    /// <summary>The simplest form whose surface lies no further beside the real one than this.</summary>
    internal Mesh SimplestWithin(float error)
    {
        var mesh = this;
        while (mesh.Coarser.Live() is { } coarser && coarser.Error <= error) mesh = coarser;
        return mesh;
    }

    /// <summary>Works out smooth normals from the triangles; corners that share a vertex share its normal.</summary>
    public void RecalculateNormals()
    {
        if (Normals.Length != _vertices.Length) Normals = new Vector3[_vertices.Length];
        Array.Clear(Normals);
        foreach (var part in Triangles)
        {
            for (var i = 0; i + 2 < part.Length; i += 3)
            {
                var (a, b, c) = (part[i], part[i + 1], part[i + 2]);
                var normal = Vector3.Cross(_vertices[b] - _vertices[a], _vertices[c] - _vertices[a]);
                Normals[a] += normal;
                Normals[b] += normal;
                Normals[c] += normal;
            }
        }
        for (var i = 0; i < Normals.Length; i++) Normals[i] = Normals[i].Unit();
        Version++;
    }

    internal override void Remove()
    {
        Host.Running?.Settings.Graphics.Forget(this);
        DestroyNow(Coarser);
        DestroyNow(Standing);
        FreePictures();
    }

    internal void FreePictures()
    {
        foreach (var picture in Pictures) picture.Free();
        Pictures.Clear();
    }
}
