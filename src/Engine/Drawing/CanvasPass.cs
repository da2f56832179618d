/*
 * Keeps a list of canvas layers and turns their command lists into draw calls. SortByOrder must
 * run before drawing, since both ways of drawing simply walk the list. Canvases with a camera go
 * into that camera's view, which the caller has begun; those without one share a single overlay
 * view, begun here. Both end in the private Draw, which hands a command with an active renderer to
 * DrawBetween, so that its items land between the graphics before and after it.
 */
using System.Drawing;
using System.Numerics;
using Engine.Backend;

namespace Engine;

/// <summary>Draws canvases in their order, with the renderers that stand between their graphics.</summary>
internal sealed class CanvasPass(LightSet lights)
{
    /// <summary>How far things on an overlay may stand before or behind it, in pixels.</summary>
    private const float OverlayDepth = 10000;

    private static readonly Material s_plain = new("Canvas");

    private readonly List<ICanvasLayer> _canvases = [];
    private readonly DrawQueue _between = new();
    private readonly View _overlay = new() { Clear = ClearKind.Depth, HasAir = false };

    public void Add(ICanvasLayer canvas) => _canvases.Add(canvas);

    public void Remove(ICanvasLayer canvas) => _canvases.Remove(canvas);

    /// <summary>Canvases of one order keep the order in which they were added.</summary>
    public void SortByOrder()
    {
        // An insertion sort, because List.Sort may swap equals: only strictly higher orders move
        // up. Orders 0, 5, 2 shift the 5 once and give 0, 2, 5.
        for (var i = 1; i < _canvases.Count; i++)
        {
            var canvas = _canvases[i];
            var at = i;
            for (; at > 0 && _canvases[at - 1].Order > canvas.Order; at--) _canvases[at] = _canvases[at - 1];
            _canvases[at] = canvas;
        }
    }

    /// <summary>Draws the canvases of a camera, whose view has begun.</summary>
    public void Draw(IGraphics graphics, Camera camera, View view)
    {
        foreach (var canvas in _canvases)
            if (ReferenceEquals(canvas.Camera, camera)) Draw(graphics, canvas, view, new Size(camera.PixelWidth, camera.PixelHeight));
    }

    public void DrawOverlays(IGraphics graphics, RenderTexture? target)
    {
        var begun = false;
        var size = new Size(Screen.Width, Screen.Height);
        foreach (var canvas in _canvases)
        {
            if (canvas.Camera != null || canvas.List.Commands.Count == 0) continue;
            // Begun only at the first canvas with something to draw, so without one the target
            // stays untouched.
            if (!begun) Begin(graphics, target, size);
            begun = true;
            Draw(graphics, canvas, _overlay, size);
        }
    }

    private void Begin(IGraphics graphics, RenderTexture? target, Size size)
    {
        _overlay.Target = target;
        _overlay.Eye = new Vector3(size.Width / 2f, size.Height / 2f, -OverlayDepth);
        _overlay.Lights = lights.Values;
        // Makes one unit one pixel, with the origin at the bottom left. At a width of 800, x = 0
        // goes to -1 and x = 800 to 2 - 1 = 1; depths of -10000 to 10000 go to -1 to 1.
        _overlay.ViewProjection = new Matrix4x4
        {
            M11 = 2f / size.Width,
            M22 = 2f / size.Height,
            M33 = 1 / OverlayDepth,
            M41 = -1,
            M42 = -1,
            M44 = 1,
        };
        graphics.Begin(_overlay);
    }

    private void Draw(IGraphics graphics, ICanvasLayer canvas, View view, Size size)
    {
        var item = new DrawItem { List = canvas.List, World = canvas.Matrix, Lights = LightPick.None };
        var toScreen = item.World * view.ViewProjection;
        RectangleF? clip = null;
        var commands = canvas.List.Commands;
        for (var i = 0; i < commands.Count; i++)
        {
            var command = commands[i];
            // Worked out only when the clip changes, and before the renderer branch, so that
            // renderers are cut by it too.
            if (command.Clip != clip) item.Clip = command.Clip is { } area ? ToPixels(area, toScreen, size) : null;
            clip = command.Clip;
            if (command.Renderer is { ActiveAndEnabled: true } renderer)
            {
                DrawBetween(graphics, renderer, view, item.Clip);
                continue;
            }
            // The part is the command's place in the list, so renderer commands count as well.
            item.Part = i;
            item.Texture = command.Texture;
            item.Material = command.Material.Live() ?? s_plain;
            graphics.Draw(item);
        }
    }

    private void DrawBetween(IGraphics graphics, Renderer renderer, View view, Rectangle? clip)
    {
        // The queue is shared by all renderers; without this the items of the last one would be
        // drawn again.
        _between.Clear();
        // DrawingSystem.Draw compares this number after the overlays to tell the renderer whether
        // it was shown.
        renderer.SeenInFrame = Clock.FrameNumber;
        renderer.Collect(_between, view, 0, lights.Pick(renderer.Bounds, renderer.Owner.Layer, view.Eye));
        _between.Sort();
        for (var i = 0; i < _between.Count; i++)
        {
            ref var item = ref _between[i];
            item.Clip = clip;
            graphics.Draw(item);
        }
    }

    /// <summary>The pixels, counted from the bottom left, that a rectangle of the canvas covers.</summary>
    private static Rectangle ToPixels(RectangleF area, in Matrix4x4 toScreen, Size size)
    {
        var min = new Vector2(float.MaxValue);
        var max = new Vector2(float.MinValue);
        // All four corners count, since a turned canvas may have any of them outermost; the result
        // is the upright box around them.
        for (var corner = 0; corner < 4; corner++)
        {
            var x = corner % 2 == 0 ? area.Left : area.Right;
            var y = corner < 2 ? area.Top : area.Bottom;
            var clip = Vector4.Transform(new Vector4(x, y, 0, 1), toScreen);
            var pixel = (new Vector2(clip.X, clip.Y) / clip.W + Vector2.One) / 2 * new Vector2(size.Width, size.Height);
            min = Vector2.Min(min, pixel);
            max = Vector2.Max(max, pixel);
        }
        // Clamping leaves an area wholly outside empty: 900 to 950 at a width of 800 becomes 800
        // to 800.
        var left = (int)MathF.Round(Math.Clamp(min.X, 0, size.Width));
        var bottom = (int)MathF.Round(Math.Clamp(min.Y, 0, size.Height));
        var right = (int)MathF.Round(Math.Clamp(max.X, 0, size.Width));
        var top = (int)MathF.Round(Math.Clamp(max.Y, 0, size.Height));
        return Rectangle.FromLTRB(left, bottom, right, top);
    }
}
