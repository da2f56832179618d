/*
 * Tells a vertex array which buffer feeds each shader input, and at what stride and offset. The
 * array keeps these settings, so later draws need only the array.
 */
using Raylib_cs;

namespace Engine.Backend.Raylib;

/// <summary>Ties buffers to the attributes that every shader has: position, normal, texture coordinates, colour.</summary>
internal static unsafe class VertexLayout
{
    /// <summary>Reads place and normal from one buffer, the rest from another.</summary>
    public static void BindMesh(uint array, uint places, uint surface, uint indices)
    {
        Rlgl.EnableVertexArray(array);
        Rlgl.EnableVertexBuffer(places);
        // An attribute reads from the buffer bound when it is set, so each EnableVertexBuffer must
        // precede its own attributes.
        Attribute(0, 3, Rlgl.FLOAT, sizeof(PosedVertex), 0);
        Attribute(1, 3, Rlgl.FLOAT, sizeof(PosedVertex), 12);
        Rlgl.EnableVertexBuffer(surface);
        Attribute(2, 2, Rlgl.FLOAT, sizeof(SurfaceVertex), 0);
        Attribute(3, 4, Rlgl.UNSIGNED_BYTE, sizeof(SurfaceVertex), 8);
        if (indices != 0) Rlgl.EnableVertexBufferElement(indices);
    }

    public static void BindList(uint array, uint vertices, uint indices)
    {
        Rlgl.EnableVertexArray(array);
        Rlgl.EnableVertexBuffer(vertices);
        Attribute(0, 3, Rlgl.FLOAT, sizeof(DrawVertex), 0);
        // Lists have no normal, so attribute 1 is left out. The place takes 12 bytes and the
        // texture coordinates 8, which puts the colour at 20.
        Attribute(2, 2, Rlgl.FLOAT, sizeof(DrawVertex), 12);
        Attribute(3, 4, Rlgl.UNSIGNED_BYTE, sizeof(DrawVertex), 20);
        if (indices != 0) Rlgl.EnableVertexBufferElement(indices);
    }

    private static void Attribute(uint index, int components, int type, int stride, int offset)
    {
        // Bytes are normalised: 255 reaches the shader as 1.
        Rlgl.SetVertexAttribute(index, components, type, type == Rlgl.UNSIGNED_BYTE, stride, offset);
        Rlgl.EnableVertexAttribute(index);
    }
}
