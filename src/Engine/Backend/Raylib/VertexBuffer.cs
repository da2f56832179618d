using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Backend.Raylib;

/// <summary>Vertices or indices in the driver's memory, with room to grow so that changing ones are not made anew each frame.</summary>
internal sealed unsafe class VertexBuffer(bool indices = false)
{
    private int _room;

    public uint Id { get; private set; }

    /// <summary>Takes the data; true when the buffer had to be replaced, so that vertex arrays must be bound to it anew.</summary>
    public bool Write<T>(ReadOnlySpan<T> data) where T : unmanaged
    {
        var bytes = MemoryMarshal.AsBytes(data);
        fixed (byte* start = bytes)
        {
            if (bytes.Length <= _room)
            {
                if (bytes.Length == 0) return false;
                if (indices) Rlgl.UpdateVertexBufferElements(Id, start, bytes.Length, 0);
                else Rlgl.UpdateVertexBuffer(Id, start, bytes.Length, 0);
                return false;
            }
            // The first load fits exactly: most meshes never change.
            var size = _room == 0 ? bytes.Length : bytes.Length * 3 / 2;
            Free();
            _room = size;
            var whole = size == bytes.Length ? start : null;
            Id = indices ? Rlgl.LoadVertexBufferElement(whole, size, true) : Rlgl.LoadVertexBuffer(whole, size, true);
            if (whole != null) return true;
            if (indices) Rlgl.UpdateVertexBufferElements(Id, start, bytes.Length, 0);
            else Rlgl.UpdateVertexBuffer(Id, start, bytes.Length, 0);
            return true;
        }
    }

    public void Free()
    {
        if (Id != 0) Rlgl.UnloadVertexBuffer(Id);
        Id = 0;
        _room = 0;
    }
}
