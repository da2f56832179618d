/*
 * Turns a mesh with its coarser and standing forms into bytes and back. WriteForms and ReadForms
 * walk the forms in the same order, each preceded by a flag that tells whether it exists, while
 * Write and Read handle the fields of a single form. The data carries no field names, so any
 * change of order or type has to be made on both sides, and files compiled before must be compiled
 * again.
 */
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
        WriteForms(mesh, writer);
        return file.ToArray();
    }

    protected override Mesh Read(AssetFile file)
    {
        using var reader = new BinaryReader(new MemoryStream(file.Bytes));
        return ReadForms(reader)!;
    }

    /// <summary>
    /// Goes down through Coarser before Standing. A mesh with just one coarser form gives the flags
    /// true, true, false, false, false. The forms must not lead back to each other, or this would
    /// not end.
    /// </summary>
    private static void WriteForms(Mesh? mesh, BinaryWriter writer)
    {
        writer.Write(mesh != null);
        if (mesh == null) return;
        Write(mesh, writer);
        WriteForms(mesh.Coarser, writer);
        WriteForms(mesh.Standing, writer);
    }

    private static Mesh? ReadForms(BinaryReader reader)
    {
        if (!reader.ReadBoolean()) return null;
        var mesh = Read(reader);
        mesh.Coarser = ReadForms(reader);
        mesh.Standing = ReadForms(reader);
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
        writer.Write(mesh.TileSize);
    }

    private static Mesh Read(BinaryReader reader)
    {
        // Initializers run in the order they are written, so these lines follow the file and
        // cannot be rearranged freely.
        var mesh = new Mesh
        {
            Name = reader.ReadString(),
            Vertices = reader.ReadArray<Vector3>(),
            Normals = reader.ReadArray<Vector3>(),
            Uvs = reader.ReadArray<Vector2>(),
            Colors = reader.ReadArray<uint>(),
        };
        // Each part takes at least the 4 bytes of its own count, so a damaged number is refused
        // before the array is allocated.
        mesh.Triangles = new int[reader.ReadCount(4)][];
        for (var i = 0; i < mesh.Triangles.Length; i++) mesh.Triangles[i] = reader.ReadArray<int>();
        mesh.BoneWeights = reader.ReadArray<BoneWeight>();
        mesh.BindPoses = reader.ReadArray<Matrix4x4>();
        mesh.BoneNames = reader.ReadTexts();
        // A shape takes at least 5 bytes: one for the length of its name and 4 for the count of
        // its offsets.
        mesh.BlendShapes = new BlendShape[reader.ReadCount(5)];
        for (var i = 0; i < mesh.BlendShapes.Length; i++) mesh.BlendShapes[i] = new BlendShape(reader.ReadString(), reader.ReadArray<Vector3>());
        // Written as an array of one, which lets the struct go through the same raw copy as the
        // others.
        mesh.Bounds = reader.ReadArray<Bounds>()[0];
        mesh.Error = reader.ReadSingle();
        mesh.TileSize = reader.ReadSingle();
        return mesh;
    }
}
