/*
 * Turns one camera's view into draws, in two steps that share the queues and the View. Gather
 * comes first: it aims the View, tests renderers and projectors against the frustum, and fills and
 * sorts the queues. Draw then renders the shadows, if any were gathered, and passes through
 * DrawWhole, which runs the post passes, to DrawTo, which issues the draws. Textures borrowed on
 * the way are returned once they have been read.
 */
using System.Drawing;
using System.Numerics;
using Engine.Backend;
using Maths;

namespace Engine;

/// <summary>One camera's share of a frame: finds what it sees, then draws that.</summary>
internal sealed class CameraPass(Camera camera, LightSet lights)
{
    /// <summary>Up to so many pixels the ground shows hardly more of a picture than of one half as large.</summary>
    private const int SmallHeight = 800;

    private readonly DrawQueue _queue = new();
    private readonly DrawQueue _afterOpaque = new();
    private readonly DrawQueue _beforeTransparent = new();
    private readonly List<Renderer> _seen = [];
    private readonly List<PostPass> _post = [];
    private readonly ShadowPass _shadows = new();
    private readonly StillPicture _still = new();

    public Camera Camera { get; } = camera;

    public LightSet Lights { get; } = lights;

    /// <summary>
    /// Kept from frame to frame. DrawTo may change its target and clear kind while drawing, and Aim
    /// sets the clear kind afresh at the next Gather.
    /// </summary>
    public View View { get; } = new() { RoundShadows = new RoundShadows() };

    /// <summary>When it was last asked for its share.</summary>
    public long SeenInFrame { get; private set; }

    public void Gather(DrawingSystem drawing)
    {
        SeenInFrame = Clock.FrameNumber;
        // Has to come first, because the frustum, the depths and the choice of lights below are
        // taken from the View.
        Aim();
        View.Crowding = drawing.Crowding;
        _queue.Clear();
        View.RoundShadows!.Clear();
        _seen.Clear();
        var frustum = new Frustum(View.ViewProjection);
        var shadowed = false;
        foreach (var renderer in drawing.Renderers)
        {
            if (renderer.OnCanvas || !Draws(renderer.Owner.Layer)) continue;
            var bounds = renderer.Bounds;
            if (!frustum.Sees(bounds) || IsTooFar(bounds, renderer.Owner.Layer)) continue;
            renderer.SeenInFrame = Clock.FrameNumber;
            _seen.Add(renderer);
            renderer.Collect(_queue, View, DepthOf(bounds), Lights.Pick(bounds, renderer.Owner.Layer, View.Eye));
            shadowed |= renderer.CastsShadows;
        }
        // Runs after the renderers, since projectors are handed the finished list of what is seen.
        foreach (var projector in drawing.Projectors)
            if (Draws(projector.Owner.Layer) && frustum.Sees(projector.Bounds)) projector.Collect(this, _queue, _seen);
        View.RoundShadows.Collect(_queue);
        // Sorted once the renderers, projectors and round shadows are all in; DrawTo splits the
        // queue at the first transparent draw.
        _queue.Sort();
        Camera.CollectRecorded(DrawMoment.AfterOpaque, _afterOpaque);
        Camera.CollectRecorded(DrawMoment.BeforeTransparent, _beforeTransparent);

        // Draw skips the shadow pass while this is null, so last frame's value must not linger.
        View.Shadows = null;
        // Gets the whole list of renderers, not just the seen ones, because something outside the
        // view can throw its shadow into it.
        if (shadowed && Lights.ShadowCaster >= 0 && DrawQuality.Shadows != ShadowKind.None) _shadows.Gather(this, drawing.Renderers);
    }

    /// <summary>Draws what was gathered, the camera's canvases, then its post passes.</summary>
    public void Draw(IGraphics graphics, CanvasPass canvases, RenderTexture? destination)
    {
        if (View.Shadows != null) _shadows.Draw(graphics);
        if (Camera.Shift.IsEmpty)
        {
            DrawWhole(graphics, canvases, destination);
            return;
        }
        // The shift moves a finished picture, so everything, post passes included, goes to a
        // borrowed texture first.
        var whole = RenderTexture.Borrow(Camera.PixelWidth, Camera.PixelHeight, RenderTextureKind.ColorAndDepth);
        DrawWhole(graphics, canvases, whole);
        graphics.Copy(whole, destination, Camera.Shift);
        whole.Return();
    }

    private void DrawWhole(IGraphics graphics, CanvasPass canvases, RenderTexture? destination)
    {
        FindPostPasses();
        if (_post.Count == 0)
        {
            DrawTo(graphics, canvases, destination);
            return;
        }

        var picture = RenderTexture.Borrow(Camera.PixelWidth, Camera.PixelHeight, RenderTextureKind.ColorAndDepth);
        DrawTo(graphics, canvases, picture);
        // Each pass reads the picture before it and writes the next, the last one straight to the
        // destination. Three passes go from picture to A, from A to B, and from B to the
        // destination, which needs no more than two borrowed textures at a time.
        for (var i = 0; i < _post.Count; i++)
        {
            var last = i == _post.Count - 1;
            var next = last ? destination : RenderTexture.Borrow(picture.Width, picture.Height);
            _post[i].Run(picture, next);
            picture.Return();
            if (!last) picture = next!;
        }
    }

    public LightPick LightsOf(Renderer renderer) => Lights.Pick(renderer.Bounds, renderer.Owner.Layer, View.Eye);

    /// <summary>The pixels, counted from the bottom left, that a box of the world may cover.</summary>
    public Rectangle PixelsOf(in Bounds box)
    {
        var size = new Vector2(Camera.PixelWidth, Camera.PixelHeight);
        // Starts inside out, so that the first corner sets both ends.
        var (min, max) = (size, Vector2.Zero);
        for (var corner = 0; corner < 8; corner++)
        {
            // The three bits of the number choose the side on each axis: corner 5 gives (1, -1,
            // 1).
            var side = new Vector3((corner & 1) * 2 - 1, (corner & 2) - 1, (corner & 4) / 2 - 1);
            var clip = Vector4.Transform(new Vector4(box.Center + box.Extents * side, 1), View.ViewProjection);
            // A corner level with the eye or behind it has no usable place in the picture, so the
            // whole picture is given.
            if (clip.W <= 0) return new Rectangle(0, 0, (int)size.X, (int)size.Y);
            var pixel = (new Vector2(clip.X, clip.Y) / clip.W + Vector2.One) / 2 * size;
            min = Vector2.Min(min, pixel);
            max = Vector2.Max(max, pixel);
        }
        min = Vector2.Clamp(min, Vector2.Zero, size);
        max = Vector2.Clamp(max, Vector2.Zero, size);
        // Rounded outwards to take in partly covered pixels: 10.2 to 20.1 becomes 10 to 21.
        return Rectangle.FromLTRB((int)min.X, (int)min.Y, (int)MathF.Ceiling(max.X), (int)MathF.Ceiling(max.Y));
    }

    public void Free()
    {
        _shadows.Free();
        _still.Free();
    }

    private void DrawTo(IGraphics graphics, CanvasPass canvases, RenderTexture? target)
    {
        // Draws before this index are opaque, those from it on transparent.
        var transparent = _queue.FirstOf(DrawQueue.FirstTransparent);
        var still = FindStill(graphics, transparent);
        View.Target = target;
        if (still != null) CopyToTarget(graphics, still);
        // Asked after the still picture is copied, which sets the clear kind to Nothing; the sky
        // is then not drawn again over it.
        var hasSky = View.Clear == ClearKind.Sky && !IsOnlyHaze();
        graphics.Begin(View);
        for (var i = 0; i < transparent; i++)
            if (still == null || !_still.Holds(i)) graphics.Draw(_queue[i]);
        Draw(graphics, _afterOpaque, 0, _afterOpaque.Count);
        if (hasSky) graphics.DrawSky(Sky.Drawn);
        Draw(graphics, _beforeTransparent, 0, _beforeTransparent.Count);
        Draw(graphics, _queue, transparent, _queue.Count);
        canvases.Draw(graphics, Camera, View);
        // With a still picture and no target, CopyToTarget has borrowed a texture in place of the
        // window. It is copied to the window here and given back.
        if (still == null || target != null) return;
        graphics.Copy(View.Target!, null);
        View.Target!.Return();
    }

    /// <summary>
    /// What stands still, as a picture: without a graphics card that is far less work. Where nobody sees the window, pictures are not even
    /// asked for.
    /// </summary>
    private RenderTexture? FindStill(IGraphics graphics, int opaque)
    {
        if (DrawQuality.Index > 0 || View.Clear != ClearKind.Sky || !graphics.ShowsWindow) return null;
        return _still.Find(graphics, View, _queue, opaque, _shadows.Mark, Camera.PixelWidth, Camera.PixelHeight);
    }

    /// <summary>Begins with a picture. It cannot go to the window, which takes no depth.</summary>
    private void CopyToTarget(IGraphics graphics, RenderTexture picture)
    {
        View.Target = View.Target.Live() ?? RenderTexture.Borrow(picture.Width, picture.Height, RenderTextureKind.ColorAndDepth);
        // Keeps Begin from wiping out the picture copied below.
        View.Clear = ClearKind.Nothing;
        graphics.Copy(picture, View.Target);
    }

    private bool IsOnlyHaze()
    {
        // The inverses are half the width and height seen at depth 1. A field of view of 60
        // degrees gives an M22 of about 1.732, and so a half height of about 0.577.
        var projection = Camera.ProjectionMatrix;
        return View.HasPerspective && Sky.IsOnlyHaze(Camera.Transform, new Vector2(1 / projection.M11, 1 / projection.M22), Lights.Values);
    }

    private static void Draw(IGraphics graphics, DrawQueue queue, int from, int to)
    {
        for (var i = from; i < to; i++) graphics.Draw(queue[i]);
    }

    private void FindPostPasses()
    {
        _post.Clear();
        Camera.Owner.GetComponents(_post);
        // Disabled passes must go, as DrawWhole takes the last in the list to be the one that
        // fills the destination.
        _post.RemoveAll(static pass => !pass.Enabled);
    }

    private void Aim()
    {
        View.Clear = Camera.Clear;
        View.Background = Camera.Clear == ClearKind.Sky ? Sky.Haze : Camera.Background;
        View.Eye = Camera.Transform.Position;
        View.ViewProjection = Camera.ViewMatrix * Camera.ProjectionMatrix;
        View.HasPerspective = !Camera.Orthographic;
        // The height in the world that one pixel covers, at depth 1 in perspective and at any
        // depth in an orthographic view. With an orthographic size of 5 and 1080 pixels, M22 is
        // 0.2 and the result about 0.0093.
        View.PixelSize = 2 / (Camera.ProjectionMatrix.M22 * Camera.PixelHeight);
        View.Focus = Camera.Focus;
        View.IsSmall = Camera.PixelHeight <= SmallHeight;
        View.ClearAir = Air.ClearUpTo;
        View.Lights = Lights.Values;
        View.Right = Camera.Transform.Right;
        View.Up = Camera.Transform.Up;
    }

    /// <summary>
    /// The shift binds before the mask, so layer 3 tests bit 3.
    /// </summary>
    private bool Draws(int layer) => (Camera.Layers >> layer & 1) != 0;

    /// <summary>
    /// Measured along the forward axis, not as a straight distance; negative for a center behind
    /// the eye.
    /// </summary>
    private float DepthOf(in Bounds bounds) => Vector3.Dot(bounds.Center - View.Eye, Camera.Transform.Forward);

    private bool IsTooFar(in Bounds bounds, int layer)
    {
        var limit = Camera.LayerDistances[layer];
        // Squares are compared to spare a root; a limit of 0 switches the test off.
        return limit > 0 && bounds.DistanceSquared(View.Eye) > limit * limit;
    }
}
