using System.Numerics;

namespace Game;

/// <summary>One mesh out of several with the same material.</summary>
internal static class JoinedMesh
{
    public static void Make(Transform parent, Material? material, int layer, List<MeshRenderer> parts)
    {
        List<Vector3> vertices = [], normals = [];
        List<Vector2> uvs = [];
        List<uint> colors = [];
        List<int> corners = [];
        foreach (var part in parts)
        {
            var (mesh, world, first) = (part.Mesh!, part.Transform.WorldMatrix, vertices.Count);
            Matrix4x4.Invert(world, out var back);
            var turn = Matrix4x4.Transpose(back);
            for (var i = 0; i < mesh.Vertices.Length; i++)
            {
                vertices.Add(Vector3.Transform(mesh.Vertices[i], world));
                normals.Add(i < mesh.Normals.Length ? Vector3.TransformNormal(mesh.Normals[i], turn).Unit() : Vector3.UnitY);
                uvs.Add(mesh.Uvs.ElementAtOrDefault(i));
                colors.Add(i < mesh.Colors.Length ? mesh.Colors[i] : uint.MaxValue);
            }
            foreach (var triangles in mesh.Triangles) corners.AddRange(triangles.Select(corner => corner + first));
        }
        var joined = new SceneObject("Combined", parent) { Layer = layer };
        var renderer = joined.AddComponent<MeshRenderer>();
        renderer.Mesh = new Mesh { Vertices = [.. vertices], Normals = [.. normals], Uvs = [.. uvs], Colors = [.. colors], Triangles = [[.. corners]] };
        renderer.SharedMaterial = material;
    }
}
