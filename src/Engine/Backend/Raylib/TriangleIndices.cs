using Raylib_cs;

namespace Engine.Backend.Raylib;

/// <summary>
/// Vertex numbers on their way to the driver, which takes 16 bits each. Geometry with more vertices is drawn without numbers: each
/// corner is then written out.
/// </summary>
internal sealed class TriangleIndices
{
    private readonly VertexBuffer _buffer = new(indices: true);
    private ushort[] _numbers = [];
    private int _count;

    public uint Id => Used ? _buffer.Id : 0;

    /// <summary>False when the corners are written out.</summary>
    public bool Used { get; private set; }

    public void Begin(int vertices, int indices)
    {
        Used = vertices <= ushort.MaxValue + 1;
        _count = 0;
        if (Used && _numbers.Length < indices) _numbers = new ushort[indices];
    }

    public void Add(ReadOnlySpan<int> indices)
    {
        if (!Used) return;
        foreach (var index in indices) _numbers[_count++] = (ushort)index;
    }

    public bool Write()
    {
        if (!Used) return false;
        return _buffer.Write<ushort>(_numbers.AsSpan(0, _count));
    }

    public unsafe void Draw(int first, int count)
    {
        if (Used) Rlgl.DrawVertexArrayElements(first, count, null);
        else Rlgl.DrawVertexArray(first, count);
    }

    public void Free() => _buffer.Free();
}
