/*
 * Turns the settings of an image into triangles in a Shape. Paint first picks the texture and its
 * UV range, then shrinks the rectangle if the aspect is kept, and last hands both to one of four
 * ways of drawing. Frames and plain images end in AddFilled, which cuts each piece to the straight
 * fill. Positions grow upwards while V grows downwards from the upper edge, so the vertical axis
 * is flipped wherever UVs are worked out.
 */
using System.Numerics;

namespace Engine.UI;

/// <summary>Makes the triangles of an <see cref="Image"/>.</summary>
internal static class ImagePainter
{
    /// <summary>
    /// Above this many tiles AddTiles draws a single stretched quad, which bounds the vertices that
    /// a tiny sprite in a large rectangle can cause.
    /// </summary>
    private const int MostTiles = 4096;

    public static void Paint(Shape shape, Sprite? sprite, Vector2 min, Vector2 max, Image image, uint color)
    {
        // Places on the shared pages are looked up at each painting; Graphic.GetShape paints again
        // when Generation changes.
        var glyphs = Host.Current.Layout.Glyphs;
        var (uvMin, uvMax) = (Vector2.Zero, Vector2.One);
        if (sprite == null)
        {
            var white = glyphs.White;
            (uvMin, uvMax) = (white.UvMin, white.UvMax);
            shape.Use(white.Page);
        }
        // A material of its own may look for the sprite, and others, in their atlases.
        else if (image.Material == null && glyphs.TryFind(sprite, out var part))
        {
            (uvMin, uvMax) = (part.UvMin, part.UvMax);
            shape.Use(part.Page);
        }
        else
        {
            (uvMin, uvMax) = (sprite.UvMin, sprite.UvMax);
            shape.Use(sprite.Texture);
        }
        if (sprite != null && image.KeepAspect) Fit(sprite, ref min, ref max);
        // The order decides between settings that exclude each other: a radial fill ignores border
        // and tiling, and a border wins over tiling. Tiles take no notice of a straight fill.
        if (image.Fill >= FillKind.Radial) AddRadial(shape, min, max, uvMin, uvMax, color, image);
        else if (sprite != null && sprite.Border != default) AddFrame(shape, sprite, min, max, uvMin, uvMax, color, image);
        else if (sprite != null && image.Tiled) AddTiles(shape, sprite, min, max, uvMin, uvMax, color);
        else AddFilled(shape, min, max, uvMin, uvMax, color, (min, max), image);
    }

    private static void Fit(Sprite sprite, ref Vector2 min, ref Vector2 max)
    {
        var size = sprite.Size;
        var room = max - min;
        // The tighter axis decides: a 200 by 100 sprite in a 100 by 100 room gets min(0.5, 1) =
        // 0.5 and becomes 100 by 50, centred.
        var scale = MathF.Min(room.X / size.X, room.Y / size.Y);
        var center = (min + max) / 2;
        min = center - size * scale / 2;
        max = center + size * scale / 2;
    }

    /// <summary>Nine pieces: corners in their own size, edges stretched along, the middle both ways.</summary>
    private static void AddFrame(Shape shape, Sprite sprite, Vector2 min, Vector2 max, Vector2 uvMin, Vector2 uvMax, uint color, Image image)
    {
        var border = sprite.Border * image.BorderScale / sprite.Density;
        var room = max - min;
        // A rectangle smaller than its borders shrinks them evenly.
        var squeeze = MathF.Min(1, MathF.Min(room.X / MathF.Max(0.001f, border.X + border.Z), room.Y / MathF.Max(0.001f, border.Y + border.W)));
        // The same factor on both axes keeps the corners in shape. With borders of 20 and 20 in a
        // width of 30 it is 0.75, so each becomes 15 and the middle column vanishes.
        border *= squeeze;
        // UV per pixel of the sprite. The UV cuts use the sprite's own border, so BorderScale and
        // squeezing change the drawn size but not the part of the texture shown.
        var share = (uvMax - uvMin) / new Vector2(sprite.Rectangle.Width, sprite.Rectangle.Height);
        ReadOnlySpan<float> x = [min.X, min.X + border.X, max.X - border.Z, max.X];
        // Runs from top to bottom, against x, to match v; hence row + 1 is the lower edge of a
        // piece.
        ReadOnlySpan<float> y = [max.Y, max.Y - border.W, min.Y + border.Y, min.Y];
        ReadOnlySpan<float> u = [uvMin.X, uvMin.X + sprite.Border.X * share.X, uvMax.X - sprite.Border.Z * share.X, uvMax.X];
        ReadOnlySpan<float> v = [uvMin.Y, uvMin.Y + sprite.Border.W * share.Y, uvMax.Y - sprite.Border.Y * share.Y, uvMax.Y];
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
            {
                var (low, high) = (new Vector2(x[column], y[row + 1]), new Vector2(x[column + 1], y[row]));
                if (high.X > low.X && high.Y > low.Y)
                    AddFilled(shape, low, high, new Vector2(u[column], v[row]), new Vector2(u[column + 1], v[row + 1]), color, (min, max), image);
            }
    }

    private static void AddTiles(Shape shape, Sprite sprite, Vector2 min, Vector2 max, Vector2 uvMin, Vector2 uvMax, uint color)
    {
        var size = sprite.Size;
        // Compares areas: 1000 by 1000 units with tiles of 10 by 10 make 10000, so one quad is
        // drawn.
        if ((max.X - min.X) / size.X * ((max.Y - min.Y) / size.Y) > MostTiles)
        {
            shape.AddQuad(min, max, uvMin, uvMax, color);
            return;
        }
        for (var top = max.Y; top > min.Y; top -= size.Y)
            for (var left = min.X; left < max.X; left += size.X)
            {
                // Tiles start at the upper left, and the last column and row are cut, UVs
                // included. In a width of 250, tiles of 100 start at 0, 100 and 200, and the third
                // shows its left half.
                var shown = Vector2.Min(size, new Vector2(max.X - left, top - min.Y));
                shape.AddQuad(new Vector2(left, top - shown.Y), new Vector2(left + shown.X, top), uvMin, uvMin + (uvMax - uvMin) * shown / size, color);
            }
    }

    /// <summary>Adds the part of a piece that a straight fill of the whole image leaves.</summary>
    private static void AddFilled(
        Shape shape, Vector2 min, Vector2 max, Vector2 uvMin, Vector2 uvMax, uint color, (Vector2 Min, Vector2 Max) whole, Image image)
    {
        if (image.Fill != FillKind.None && image.FillAmount < 1)
        {
            var (low, high) = whole;
            // The fill is measured on the whole image and then intersected with the piece. At 0.5
            // from the left on a width of 100, a middle piece from 20 to 80 ends at 50, and a
            // right piece from 80 is dropped.
            var size = (high - low) * image.FillAmount;
            switch (image.Fill)
            {
                case FillKind.LeftToRight: high.X = low.X + size.X; break;
                case FillKind.RightToLeft: low.X = high.X - size.X; break;
                case FillKind.BottomToTop: high.Y = low.Y + size.Y; break;
                case FillKind.TopToBottom: low.Y = high.Y - size.Y; break;
            }
            var (newMin, newMax) = (Vector2.Max(min, low), Vector2.Min(max, high));
            if (newMin.X >= newMax.X || newMin.Y >= newMax.Y) return;
            // Divides only after the check above, which proves that the piece has a width and a
            // height.
            var perUnit = (uvMax - uvMin) / (max - min);
            (uvMin, uvMax) = (
                new Vector2(uvMin.X + (newMin.X - min.X) * perUnit.X, uvMin.Y + (max.Y - newMax.Y) * perUnit.Y),
                new Vector2(uvMin.X + (newMax.X - min.X) * perUnit.X, uvMin.Y + (max.Y - newMin.Y) * perUnit.Y));
            (min, max) = (newMin, newMax);
        }
        shape.AddQuad(min, max, uvMin, uvMax, color);
    }

    /// <summary>A fan from the centre: the top, the corners on the way and the point where the fill ends.</summary>
    private static void AddRadial(Shape shape, Vector2 min, Vector2 max, Vector2 uvMin, Vector2 uvMax, uint color, Image image)
    {
        if (image.FillAmount <= 0) return;
        var center = (min + max) / 2;
        var half = (max - min) / 2;
        // Points are worked out clockwise, in a square from -1 to 1; -1 mirrors them for the other
        // direction.
        var side = image.Fill == FillKind.Radial ? -1 : 1;
        var hub = AddPoint(Vector2.Zero);
        var last = AddPoint(new Vector2(0, 1));
        for (var corner = 0; corner < 4; corner++)
        {
            // Corners stand at an eighth, three eighths and so on of the way round.
            if (image.FillAmount <= (corner * 2 + 1) / 8f) break;
            Turn(new Vector2(corner < 2 ? 1 : -1, corner is 0 or 3 ? 1 : -1));
        }
        // Dividing by the larger part pushes the point from the circle out to the edge of the
        // square. At 0.25 only the upper right corner is passed, and the fan ends at (1, 0), the
        // middle of the right edge.
        var (sin, cos) = MathF.SinCos(image.FillAmount * MathF.Tau);
        Turn(new Vector2(sin, cos) / MathF.Max(MathF.Abs(sin), MathF.Abs(cos)));

        void Turn(Vector2 at)
        {
            var next = AddPoint(at with { X = at.X * side });
            // Mirroring reverses the winding, so the last two corners are swapped to keep it the
            // same either way.
            if (side > 0) shape.AddTriangle(hub, last, next);
            else shape.AddTriangle(hub, next, last);
            last = next;
        }

        int AddPoint(Vector2 at) => shape.Add(
            center + at * half, uvMin + (uvMax - uvMin) * new Vector2((at.X + 1) / 2, (1 - at.Y) / 2), color);
    }
}
