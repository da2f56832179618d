using System.Numerics;
using Maths;

namespace Engine;

/// <summary>Reads compiled meshes.</summary>
[AssetLoader(Extension, Parallel = true)]
public sealed class MeshLoader : AssetLoader<Mesh>
{
    public const string Extension = ".mesh";

    public static byte[] Write(Mesh mesh)
    {
        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        for (var form = mesh; form != null; form = form.Coarser) Write(form, writer);
        return file.ToArray();
    }

    protected override Mesh Read(AssetFile file)
    {
        using var reader = new BinaryReader(new MemoryStream(file.Bytes));
        var mesh = Read(reader);
        for (var finer = mesh; reader.BaseStream.Position < reader.BaseStream.Length; finer = finer.Coarser) finer.Coarser = Read(reader);
        return mesh;
    }

    private static void Write(Mesh mesh, BinaryWriter writer)
    {
        writer.Write(mesh.Name);
        writer.WriteArray(mesh.Vertices);
        writer.WriteArray(mesh.Normals);
        writer.WriteArray(mesh.Uvs);
        writer.WriteArray(mesh.Colors);
        writer.Write(mesh.Triangles.Length);
        foreach (var part in mesh.Triangles) writer.WriteArray(part);
        writer.WriteArray(mesh.BoneWeights);
        writer.WriteArray(mesh.BindPoses);
        writer.WriteArray(mesh.BoneNames);
        writer.Write(mesh.BlendShapes.Length);
        foreach (var shape in mesh.BlendShapes)
        {
            writer.Write(shape.Name);
            writer.WriteArray(shape.Offsets);
        }
        writer.WriteArray<Bounds>([mesh.Bounds]);
        writer.Write(mesh.Error);
    }

    private static Mesh Read(BinaryReader reader)
    {
        var mesh = new Mesh
        {
            Name = reader.ReadString(),
            Vertices = reader.ReadArray<Vector3>(),
            Normals = reader.ReadArray<Vector3>(),
            Uvs = reader.ReadArray<Vector2>(),
            Colors = reader.ReadArray<uint>(),
        };
        mesh.Triangles = new int[reader.ReadCount(4)][];
        for (var i = 0; i < mesh.Triangles.Length; i++) mesh.Triangles[i] = reader.ReadArray<int>();
        mesh.BoneWeights = reader.ReadArray<BoneWeight>();
        mesh.BindPoses = reader.ReadArray<Matrix4x4>();
        mesh.BoneNames = reader.ReadTexts();
        mesh.BlendShapes = new BlendShape[reader.ReadCount(5)];
        for (var i = 0; i < mesh.BlendShapes.Length; i++) mesh.BlendShapes[i] = new BlendShape(reader.ReadString(), reader.ReadArray<Vector3>());
        mesh.Bounds = reader.ReadArray<Bounds>()[0];
        mesh.Error = reader.ReadSingle();
        return mesh;
    }
}
