using System.Numerics;

namespace ContentCompiler.Sprites;

/// <summary>
/// A filled or outlined form. How far a pixel lies from its edge gives the share that is covered, so edges are smooth at any size,
/// and soft ones cost nothing more.
/// </summary>
internal sealed class Figure : IDrawn
{
    /// <summary>How far outside (negative: inside) a point lies, in the sprite's units.</summary>
    public required Func<Vector2, float> Distance { get; init; }

    /// <summary>The colour at the top and at the bottom.</summary>
    public (Vector4 Top, Vector4 Bottom)? Fill { get; init; }

    public (Vector4 Top, Vector4 Bottom)? Line { get; init; }

    public float LineWidth { get; init; }

    /// <summary>Units over which the edge fades away.</summary>
    public float Soft { get; init; }

    /// <summary>Takes away what lies beneath instead of covering it.</summary>
    public bool Cuts { get; init; }

    /// <summary>Where the colours run from and to.</summary>
    public required (float Top, float Bottom) Extent { get; init; }

    public void DrawOnto(Vector4[] canvas, int width, int height, float density, Vector2 origin)
    {
        for (var i = 0; i < canvas.Length; i++)
        {
            var point = new Vector2(i % width + 0.5f, i / width + 0.5f) / density + origin;
            var distance = Distance(point);
            var down = Math.Clamp((point.Y - Extent.Top) / MathF.Max(0.001f, Extent.Bottom - Extent.Top), 0, 1);
            if (Cuts) canvas[i] *= 1 - Cover(distance, density);
            else if (Fill is var (top, bottom)) Blend(ref canvas[i], Vector4.Lerp(top, bottom, down), Cover(distance, density));
            // A line lies inside the edge, so that a form with a line is no larger than one without.
            var half = LineWidth / 2;
            if (Line is var (lineTop, lineBottom))
                Blend(ref canvas[i], Vector4.Lerp(lineTop, lineBottom, down), Cover(MathF.Abs(distance + half) - half, density));
        }
    }

    private float Cover(float distance, float density)
    {
        if (Soft <= 0) return Math.Clamp(0.5f - distance * density, 0, 1);
        var share = Math.Clamp(0.5f - distance / Soft, 0, 1);
        return share * share * (3 - 2 * share);
    }

    private static void Blend(ref Vector4 pixel, Vector4 color, float cover)
    {
        var alpha = color.W * cover;
        pixel = pixel * (1 - alpha) + new Vector4(color.X, color.Y, color.Z, 1) * alpha;
    }
}
