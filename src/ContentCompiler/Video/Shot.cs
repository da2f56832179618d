using System.Numerics;
using ContentCompiler.Models;
using StbImageSharp;

namespace ContentCompiler.Video;

/// <summary>A slow move over a picture. Views are "x y zoom": the middle as fractions from the top left, and how much closer than the whole.</summary>
internal sealed record Shot(ImageResult Picture, float Seconds, Vector3 From, Vector3 To, float Fade)
{
    /// <summary>Each pixel is the mean of so many by so many points.</summary>
    private const int Points = 3;

    /// <summary>As numbers to reckon with, since each is read for many frames.</summary>
    private readonly Vector4[] _pixels = [.. Picture.Data.Chunk(3).Select(pixel => new Vector4(pixel[0], pixel[1], pixel[2], 0))];

    public static Shot Read(Node node, ImageResult picture)
    {
        var whole = new Vector3(0.5f, 0.5f, 1);
        var shot = new Shot(picture, node.Number("seconds", 5), node.Vector("from", whole), node.Vector("to", whole), node.Number("fade", 0));
        node.Finish();
        return shot;
    }

    /// <summary>The pixels, three bytes each, at a time from the shot's beginning.</summary>
    public byte[] Take(float time, int width, int height)
    {
        var way = Math.Clamp(time / Seconds, 0, 1);
        var view = Vector3.Lerp(From, To, way * way * (3 - 2 * way));
        var light = Fade <= 0 ? 1 : Math.Clamp(MathF.Min(time, Seconds - time) / Fade, 0, 1);
        // The whole picture covers the screen; what has another shape is cut.
        var scale = MathF.Min((float)Picture.Width / width, (float)Picture.Height / height) / view.Z;
        var half = new Vector2(width, height) * scale / 2;
        var size = new Vector2(Picture.Width, Picture.Height);
        var corner = Vector2.Clamp(new Vector2(view.X, view.Y) * size, half, size - half) - half;

        var pixels = new byte[width * height * 3];
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
            {
                var sum = Vector4.Zero;
                for (var point = 0; point < Points * Points; point++)
                {
                    var inside = (new Vector2(point % Points, point / Points) + new Vector2(0.5f)) / Points;
                    sum += Sample(corner + (new Vector2(x, y) + inside) * scale - new Vector2(0.5f));
                }
                var color = sum * (light / (Points * Points)) + new Vector4(0.5f);
                var at = (y * width + x) * 3;
                (pixels[at], pixels[at + 1], pixels[at + 2]) = ((byte)color.X, (byte)color.Y, (byte)color.Z);
            }
        return pixels;
    }

    private Vector4 Sample(Vector2 place)
    {
        var (x, y) = (Math.Clamp((int)place.X, 0, Picture.Width - 2), Math.Clamp((int)place.Y, 0, Picture.Height - 2));
        var (right, down) = (Math.Clamp(place.X - x, 0, 1), Math.Clamp(place.Y - y, 0, 1));
        var at = y * Picture.Width + x;
        return Vector4.Lerp(
            Vector4.Lerp(_pixels[at], _pixels[at + 1], right), Vector4.Lerp(_pixels[at + Picture.Width], _pixels[at + Picture.Width + 1], right), down);
    }
}
