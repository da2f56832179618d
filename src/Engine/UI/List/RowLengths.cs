namespace Engine.UI;

/// <summary>
/// Where each row of a long list begins. Rows count with a common length until theirs is known; finding a row or its place takes
/// steps in the order of the logarithm of their number.
/// </summary>
internal sealed class RowLengths
{
    private float[] _known = [];
    /// <summary>Entry i holds the sum of the differences from the common length of a run of rows that ends with row i − 1.</summary>
    private float[] _sums = [0];
    private int _top = 1;

    /// <summary>−1 for a list without end.</summary>
    public int Count { get; private set; }

    public float Common { get; private set; } = 100;

    public float Total => Start(Count);

    public void Reset(int count, float common)
    {
        Count = count;
        Common = MathF.Max(1, common);
        _known = new float[Math.Max(0, count)];
        _sums = new float[_known.Length + 1];
        for (_top = 1; _top * 2 <= _known.Length; _top *= 2) { }
        Array.Fill(_known, Common);
    }

    /// <summary>Keeps what is known of the rows that stay.</summary>
    public void Resize(int count)
    {
        var known = _known;
        Reset(count, Common);
        for (var i = 0; i < Math.Min(known.Length, _known.Length); i++)
            if (known[i] != Common) Set(i, known[i]);
    }

    public float Length(int row) => (uint)row < (uint)_known.Length ? _known[row] : Common;

    public void Set(int row, float length)
    {
        if ((uint)row >= (uint)_known.Length) return;
        var change = length - _known[row];
        _known[row] = length;
        for (var i = row + 1; i < _sums.Length; i += i & -i) _sums[i] += change;
    }

    public float Start(int row)
    {
        var start = row * Common;
        for (var i = Math.Min(row, _known.Length); i > 0; i -= i & -i) start += _sums[i];
        return start;
    }

    /// <summary>The row that lies at a distance from the beginning.</summary>
    public int RowAt(float distance)
    {
        if (Count < 0) return (int)MathF.Floor(distance / Common);
        var row = 0;
        for (var step = _top; step > 0; step /= 2)
        {
            if (row + step > _known.Length) continue;
            var length = step * Common + _sums[row + step];
            if (length > distance) continue;
            distance -= length;
            row += step;
        }
        return Math.Clamp(row, 0, Math.Max(0, Count - 1));
    }
}
