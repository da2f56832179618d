/*
 * Builds a box as one mesh part from six separate faces, with 24 vertices instead of 8, because
 * the three faces that meet at a corner need different normals there.
 */
using System.Numerics;

namespace Engine;

/// <summary>Simple meshes made in code, around the origin, with flat faces.</summary>
public static class Shapes
{
    public static Mesh Box(Vector3 size)
    {
        var mesh = new Mesh { Name = "Box" };
        var half = size / 2;
        var (vertices, normals, uvs, triangles) = (new Vector3[24], new Vector3[24], new Vector2[24], new int[36]);
        for (var face = 0; face < 6; face++)
        {
            var axis = face / 2;
            var normal = Axis(axis) * (face % 2 == 0 ? 1 : -1);
            // Up must not be parallel to the normal, or the cross product below would be zero; so
            // the two Y faces take Z.
            var up = axis == 1 ? Vector3.UnitZ : Vector3.UnitY;
            var right = Vector3.Cross(normal, up);
            for (var corner = 0; corner < 4; corner++)
            {
                var x = corner is 1 or 2 ? 1 : -1;
                var y = corner >= 2 ? 1 : -1;
                vertices[face * 4 + corner] = (normal + right * x + up * y) * half;
                normals[face * 4 + corner] = normal;
                uvs[face * 4 + corner] = new Vector2((x + 1) / 2f, (1 - y) / 2f);
            }
            // Right × up points into the box, so the order 0, 2, 1 turns each triangle's cross
            // product outward, along the normal.
            ReadOnlySpan<int> corners = [0, 2, 1, 0, 3, 2];
            for (var i = 0; i < 6; i++) triangles[face * 6 + i] = face * 4 + corners[i];
        }
        (mesh.Vertices, mesh.Normals, mesh.Uvs, mesh.Triangles) = (vertices, normals, uvs, [triangles]);
        return mesh;
    }

    private static Vector3 Axis(int axis) => axis switch { 0 => Vector3.UnitX, 1 => Vector3.UnitY, _ => Vector3.UnitZ };
}
