using System.Numerics;

namespace Engine.Text;

/// <summary>
/// Fills outlines: each edge adds the area that it covers to the pixels it crosses, and a running sum along the rows gives each
/// pixel's exact share, 0 to 1.
/// </summary>
public sealed class OutlineRaster
{
    private float[] _areas = [];
    private Vector2 _start;
    private Vector2 _at;

    public int Width { get; private set; }

    public int Height { get; private set; }

    /// <summary>An edge on the right border also touches the two pixels after it.</summary>
    private int Stride => Width + 2;

    /// <summary>Begins a new picture. Outlines must lie inside it.</summary>
    public void Begin(int width, int height)
    {
        Width = width;
        Height = height;
        var size = Stride * height;
        if (_areas.Length < size) _areas = new float[size];
        else Array.Clear(_areas, 0, size);
    }

    public void MoveTo(Vector2 point)
    {
        Close();
        _start = _at = point;
    }

    public void LineTo(Vector2 point)
    {
        AddEdge(_at, point);
        _at = point;
    }

    public void CurveTo(Vector2 bend, Vector2 end)
    {
        var from = _at;
        var off = (from - 2 * bend + end).Length();
        var steps = 1 + (int)MathF.Sqrt(off * 3);
        for (var i = 1; i <= steps; i++)
        {
            var t = (float)i / steps;
            LineTo(Vector2.Lerp(Vector2.Lerp(from, bend, t), Vector2.Lerp(bend, end, t), t));
        }
    }

    public void Close()
    {
        if (_at != _start) LineTo(_start);
    }

    /// <summary>Writes the share of each pixel that the outlines cover, row by row from the top.</summary>
    public void Finish(Span<byte> coverage)
    {
        Close();
        for (var y = 0; y < Height; y++)
        {
            var sum = 0f;
            for (var x = 0; x < Width; x++)
            {
                sum += _areas[y * Stride + x];
                coverage[y * Width + x] = (byte)(MathF.Min(MathF.Abs(sum), 1) * 255 + 0.5f);
            }
        }
    }

    private void AddEdge(Vector2 a, Vector2 b)
    {
        if (a.Y == b.Y) return;
        var direction = 1f;
        if (a.Y > b.Y)
        {
            (a, b) = (b, a);
            direction = -1;
        }
        var slope = (b.X - a.X) / (b.Y - a.Y);
        var x = a.Y < 0 ? a.X - a.Y * slope : a.X;
        var last = Math.Min(Height, (int)MathF.Ceiling(b.Y));
        for (var row = Math.Max(0, (int)a.Y); row < last; row++)
        {
            var height = MathF.Min(row + 1, b.Y) - MathF.Max(row, a.Y);
            var next = x + slope * height;
            AddToRow(row * Stride, MathF.Min(x, next), MathF.Max(x, next), height * direction);
            x = next;
        }
    }

    private void AddToRow(int row, float left, float right, float area)
    {
        left = Math.Clamp(left, 0, Width);
        right = Math.Clamp(right, 0, Width);
        var first = (int)left;
        var end = (int)MathF.Ceiling(right);
        if (end <= first + 1)
        {
            var middle = (left + right) / 2 - first;
            _areas[row + first] += area * (1 - middle);
            _areas[row + first + 1] += area * middle;
            return;
        }
        // The edge crosses several pixels: each gets what lies to its right beyond what the one before already had.
        var perPixel = area / (right - left);
        var covered = 0f;
        for (var i = first; i < end; i++)
        {
            var from = MathF.Max(left, i) - i;
            var to = MathF.Min(right, i + 1) - i;
            var rightOfEdge = perPixel * ((to - from) * (1 - (from + to) / 2) + MathF.Max(0, MathF.Min(i, right) - left));
            _areas[row + i] += rightOfEdge - covered;
            covered = rightOfEdge;
        }
        _areas[row + end] += area - covered;
    }
}
