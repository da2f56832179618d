using System.Numerics;

namespace ContentCompiler.Sprites;

/// <summary>Samples that triangles are drawn onto, in rows from the top. Of all that cover a sample it keeps the one nearest to the eye.</summary>
internal sealed class Raster
{
    /// <summary>Triangles of fewer samples are filled sooner than thought about.</summary>
    private const int WideEnough = 8;

    private readonly int _width, _height;

    public Raster(int width, int height)
    {
        (_width, _height) = (width, height);
        (Colors, Depths) = (new Vector4[width * height], new float[width * height]);
        Array.Fill(Depths, float.MinValue);
    }

    /// <summary>Clear where nothing was drawn.</summary>
    public Vector4[] Colors { get; }

    /// <summary>They grow towards the eye.</summary>
    public float[] Depths { get; }

    /// <summary>Draws a triangle if it shows its front, on which the corners run clockwise.</summary>
    public void Fill((Vector3 At, Vector3 Color) first, (Vector3 At, Vector3 Color) second, (Vector3 At, Vector3 Color) third)
    {
        var (a, b, c) = (first.At, second.At, third.At);
        var area = Cross(a, b, c);
        if (area <= 0) return;
        var (min, max) = (Vector3.Min(a, Vector3.Min(b, c)), Vector3.Max(a, Vector3.Max(b, c)));
        for (var y = Math.Max(0, (int)min.Y); y <= Math.Min(_height - 1, (int)max.Y); y++)
        {
            var (left, right) = (min.X, max.X);
            if (right - left > WideEnough)
            {
                Narrow(b, c, y + 0.5f, ref left, ref right);
                Narrow(c, a, y + 0.5f, ref left, ref right);
                Narrow(a, b, y + 0.5f, ref left, ref right);
            }
            for (var x = Math.Max(0, (int)left - 1); x <= Math.Min(_width - 1, (int)right + 1); x++)
            {
                var point = new Vector3(x + 0.5f, y + 0.5f, 0);
                var ofA = Cross(b, c, point) / area;
                if (ofA < 0) continue;
                var ofB = Cross(c, a, point) / area;
                if (ofB < 0) continue;
                var ofC = Cross(a, b, point) / area;
                if (ofC < 0) continue;
                var depth = a.Z * ofA + b.Z * ofB + c.Z * ofC;
                if (depth <= Depths[y * _width + x]) continue;
                Depths[y * _width + x] = depth;
                Colors[y * _width + x] = new Vector4(first.Color * ofA + second.Color * ofB + third.Color * ofC, 1);
            }
        }
    }

    /// <summary>The colour of a pixel that is so many samples wide and high, multiplied by its opacity.</summary>
    public Vector4 Average(int x, int y, int samples)
    {
        var sum = Vector4.Zero;
        for (var sample = 0; sample < samples * samples; sample++) sum += Colors[(y * samples + sample / samples) * _width + x * samples + sample % samples];
        return sum / (samples * samples);
    }

    /// <summary>Leaves of a row what lies on the inner side of an edge; the ends are tried point by point all the same.</summary>
    private static void Narrow(Vector3 from, Vector3 to, float y, ref float left, ref float right)
    {
        var rise = to.Y - from.Y;
        if (rise == 0) return;
        var x = from.X + (to.X - from.X) * (y - from.Y) / rise;
        if (rise > 0) right = MathF.Min(right, x);
        else left = MathF.Max(left, x);
    }

    private static float Cross(Vector3 a, Vector3 b, Vector3 c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
}
