using System.Numerics;

namespace Engine;

/// <summary>Where a character can stand: one height for each cell of a level grid, none where something is in the way.</summary>
public sealed class NavigationGrid
{
    private const uint Mark = 0x4456414E;
    private const int MostCells = 4096 * 4096;

    private readonly float[] _heights;

    public NavigationGrid(Vector2 origin, float cellSize, int width, int depth)
    {
        Origin = origin;
        CellSize = cellSize;
        Width = width;
        Depth = depth;
        _heights = new float[width * depth];
        Array.Fill(_heights, float.NaN);
    }

    /// <summary>The corner with the smallest x and z.</summary>
    public Vector2 Origin { get; }

    public float CellSize { get; }

    /// <summary>Cells along x.</summary>
    public int Width { get; }

    /// <summary>Cells along z.</summary>
    public int Depth { get; }

    internal int CellCount => _heights.Length;

    /// <summary>The ground's height, or not a number where nobody can stand.</summary>
    public float this[int x, int z]
    {
        get => IsInside(x, z) ? _heights[z * Width + x] : float.NaN;
        set => _heights[z * Width + x] = value;
    }

    internal float HeightOf(int cell) => _heights[cell];

    public bool IsInside(int x, int z) => (uint)x < (uint)Width && (uint)z < (uint)Depth;

    public bool IsWalkable(int x, int z) => !float.IsNaN(this[x, z]);

    /// <summary>The cell's column and row, which may lie outside.</summary>
    public (int X, int Z) CellAt(Vector3 point) =>
        ((int)MathF.Floor((point.X - Origin.X) / CellSize), (int)MathF.Floor((point.Z - Origin.Y) / CellSize));

    /// <summary>The middle of a walkable cell, on the ground.</summary>
    public Vector3 CenterOf(int x, int z) => new(Origin.X + (x + 0.5f) * CellSize, this[x, z], Origin.Y + (z + 0.5f) * CellSize);

    public void Write(Stream stream)
    {
        using var writer = new BinaryWriter(stream, System.Text.Encoding.UTF8, leaveOpen: true);
        writer.Write(Mark);
        writer.Write(Origin.X);
        writer.Write(Origin.Y);
        writer.Write(CellSize);
        writer.Write(Width);
        writer.Write(Depth);
        foreach (var height in _heights) writer.Write(height);
    }

    public static NavigationGrid Read(byte[] data)
    {
        using var reader = new BinaryReader(new MemoryStream(data));
        if (reader.ReadUInt32() != Mark) throw new InvalidDataException("This is no navigation grid.");
        var origin = new Vector2(reader.ReadSingle(), reader.ReadSingle());
        var cellSize = reader.ReadSingle();
        var (width, depth) = (reader.ReadInt32(), reader.ReadInt32());
        if (width <= 0 || depth <= 0 || (long)width * depth > MostCells || !(cellSize > 0)
            || data.Length - reader.BaseStream.Position != 4L * width * depth) throw new InvalidDataException("The navigation grid is damaged.");
        var grid = new NavigationGrid(origin, cellSize, width, depth);
        for (var i = 0; i < grid._heights.Length; i++) grid._heights[i] = reader.ReadSingle();
        return grid;
    }
}
