/*
 * Builds the draw list of one canvas. Make walks the transforms below it depth first, which is
 * also the drawing order, and neighbouring triangles with the same texture and material share one
 * command. The canvas calls it when it was marked as changed or HasMoved finds a difference. The
 * walk shares the canvas matrix and the open part in fields that MakeOnce sets before Visit, while
 * fading, hit blocking and clipping travel down as a copied State.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine.UI;

/// <summary>Walks the objects of a canvas and joins their triangles, in the canvas's own space, into one list.</summary>
internal sealed class CanvasPicture
{
    private readonly List<CanvasItem> _items = [];
    private readonly List<Renderer> _renderers = [];
    /// <summary>
    /// Holds the renderers of the previous picture during a rebuild, to find those that dropped
    /// out.
    /// </summary>
    private readonly List<Renderer> _oldRenderers = [];
    private Canvas _canvas = null!;
    private Matrix4x4 _toCanvas;
    private float _pixelsPerUnit;
    private Vector2 _pixelOffset;
    /// <summary>
    /// The first index that no command covers yet; the open part runs from here to the end of the
    /// index list.
    /// </summary>
    private int _partStart;
    private Texture? _texture;
    private Material? _material;

    public DrawList List { get; } = new();

    /// <summary>What was drawn, from the lowest to the topmost.</summary>
    public ReadOnlySpan<CanvasItem> Items => CollectionsMarshal.AsSpan(_items);

    /// <summary>True when a graphic stands elsewhere than it was drawn, or its pictures are gone from the pages.</summary>
    public bool HasMoved(Canvas canvas)
    {
        // Shapes are made for one generation of glyph pages and one scale, so a change of either
        // makes the whole picture stale.
        if (_pages != Host.Current.Layout.Glyphs.Generation || _pixelsPerUnit != canvas.Root.ScaleFactor) return true;
        foreach (ref readonly var item in CollectionsMarshal.AsSpan(_items))
            if (item.Rect.Revision != item.Revision) return true;
        return false;
    }

    private int _pages;

    public void Make(Canvas canvas)
    {
        _canvas = canvas;
        var glyphs = Host.Current.Layout.Glyphs;
        // Pages that overflow on the way are emptied, and what was drawn before that with them.
        for (var attempt = 0; attempt < 3; attempt++)
        {
            // Taken before the walk, to show whether the pages were emptied during it. If that
            // happens in all three attempts, the last picture stays and the differing number makes
            // HasMoved ask for another.
            _pages = glyphs.Generation;
            MakeOnce();
            if (_pages == glyphs.Generation) return;
        }
    }

    private void MakeOnce()
    {
        List.Clear();
        _items.Clear();
        _oldRenderers.AddRange(_renderers);
        _renderers.Clear();
        (_partStart, _texture, _material) = (0, null, null);

        _pixelsPerUnit = _canvas.Root.ScaleFactor;
        // Half the canvas size in pixels; an odd width of 101 gives 50.5, which Snap needs to find
        // the pixel grid.
        _pixelOffset = _canvas.Rect.Size * _pixelsPerUnit / 2;
        Matrix4x4.Invert(_canvas.Transform.WorldMatrix, out _toCanvas);
        // Visit enters the canvas's own object itself, so the state is gathered from its parent
        // upwards; otherwise its group would fade twice.
        Visit(_canvas.Transform, GetState(_canvas.Transform.Parent));
        EndPart();

        // Only now is it known which renderers the walk did not meet again; those lose their mark.
        foreach (var renderer in _oldRenderers)
            if (renderer && !_renderers.Contains(renderer)) renderer.OnCanvas = false;
        _oldRenderers.Clear();
    }

    /// <summary>What groups and hit testers above a canvas with an order of its own say.</summary>
    private static State GetState(Transform? above)
    {
        if (above == null) return new State(1, true, false, null);
        // The upper objects are entered first, because a nearer group or hit tester may override
        // them. Masks are not gathered here, so they do not cut a canvas with an order of its own.
        var state = GetState(above.Parent);
        Enter(above.Owner, ref state);
        return state;
    }

    private static void Enter(SceneObject owner, ref State state)
    {
        foreach (var component in owner.Components)
            switch (component)
            {
                case CanvasGroup { Enabled: true } group:
                    // A group of 0.5 below another of 0.5 gives 0.25, or 0.5 when it ignores its
                    // parents.
                    state.Alpha = group.IgnoresParents ? group.Alpha : state.Alpha * group.Alpha;
                    state.BlocksHits = group.BlocksHits && (group.IgnoresParents || state.BlocksHits);
                    break;
                case HitTester tester:
                    // The nearest hit tester decides, and a disabled one switches testing off for
                    // its branch.
                    state.Tested = tester.Enabled;
                    break;
            }
    }

    private void Visit(Transform at, State state)
    {
        var owner = at.Owner;
        if (!owner.Active) return;
        // A disabled canvas hides its whole branch, and one with its own order makes its own
        // picture. The canvas being drawn is exempt, or it would skip itself.
        if (!ReferenceEquals(at, _canvas.Transform) && owner.GetComponent<Canvas>() is { } canvas && (!canvas.Enabled || canvas.OwnOrder)) return;
        Enter(owner, ref state);
        // From the object to the world, then from the world to the canvas; the order of the
        // factors matters.
        var matrix = at.WorldMatrix * _toCanvas;
        // A mask cuts only what lies below its object, so its region goes into this copy while the
        // object's own graphics keep the clip from above.
        var inside = state;
        foreach (var component in owner.Components)
        {
            if (!component.Enabled || component.Gone) continue;
            switch (component)
            {
                case Graphic graphic: Add(graphic, matrix, state); break;
                case Renderer renderer: Add(renderer); break;
                case Mask mask: inside.Clip = mask.GetRegion(matrix, state.Clip); break;
            }
        }
        foreach (var child in at.Children) Visit(child, inside);
    }

    private void Add(Renderer renderer)
    {
        // Closing the open part keeps the renderer between the graphics before and after it. The
        // next graphic gets a new command even with the same texture, as nothing before it is left
        // open.
        EndPart();
        renderer.OnCanvas = true;
        _renderers.Add(renderer);
        List.Commands.Add(new DrawCommand(List.Indices.Count, 0, Renderer: renderer));
    }

    private void Add(Graphic graphic, Matrix4x4 matrix, in State state)
    {
        graphic.DrawnBy = _canvas;
        var rect = graphic.Rect;
        GetBounds(rect.Min, rect.Max, matrix, out var min, out var max);
        var clip = graphic.Maskable ? state.Clip : null;
        // Recorded before the early returns below, so that a graphic that is faded out or cut away
        // still counts for HasMoved.
        _items.Add(new CanvasItem(graphic, rect, rect.Revision, min, max, clip, state.Tested && state.BlocksHits && graphic.HitTarget));

        var fade = graphic.FadeColor;
        fade = fade.WithAlpha(fade.A * state.Alpha);
        if (fade.A <= 0) return;
        // What reaches beyond its rectangle, as texts may, is only known after it was painted.
        if (clip is not null && graphic is not TextGraphic && clip.Misses(min, max)) return;

        var shape = graphic.GetShape(_pixelsPerUnit * GetTextScale(matrix));
        if (shape.Indices.Length == 0) return;
        // The matrix is this call's own copy, so snapping shifts neither the children nor the
        // bounds recorded above.
        if (graphic.Snaps) Snap(ref matrix);
        Append(shape, matrix, graphic.Material, fade, clip);
    }

    /// <summary>Texts that stay enlarged are drawn sharply; small passing changes keep their pictures.</summary>
    private static float GetTextScale(in Matrix4x4 matrix)
    {
        // The length of the transformed X axis. A scale of 1.1 counts as 1, 1.6 becomes 1.5, and
        // 0.05 is raised to 0.25.
        var scale = new Vector2(matrix.M11, matrix.M12).Length();
        return scale is > 0.8f and < 1.2f ? 1 : MathF.Max(0.25f, MathF.Round(scale * 4) / 4);
    }

    /// <summary>Moves an upright text to the nearest whole pixel.</summary>
    private void Snap(ref Matrix4x4 matrix)
    {
        // Turned or skewed texts have no rows that could meet the pixel grid, so they stay where
        // they are.
        if (MathF.Abs(matrix.M12) > 1e-4f || MathF.Abs(matrix.M21) > 1e-4f) return;
        // At one pixel to a unit and an offset of 50.5, 10.2 becomes floor(61.21) - 50.5 = 10.5.
        matrix.M41 = Snap(matrix.M41, _pixelOffset.X);
        matrix.M42 = Snap(matrix.M42, _pixelOffset.Y);
    }

    /// <summary>The hair's breadth makes all halves fall to one side, whatever rounding did to them before.</summary>
    private float Snap(float at, float offset) => (MathF.Floor(at * _pixelsPerUnit + offset + 0.51f) - offset) / _pixelsPerUnit;

    private void Append(Shape shape, in Matrix4x4 matrix, Material? material, in Maths.Color fade, ClipRegion? clip)
    {
        var vertices = shape.Vertices;
        var first = List.Vertices.Count;
        // The room is made first and filled through a span, so nothing may be added to the vertex
        // list until the loop is done.
        CollectionsMarshal.SetCount(List.Vertices, first + vertices.Length);
        var placed = CollectionsMarshal.AsSpan(List.Vertices)[first..];
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        var plain = fade == Maths.Color.White;
        // A material may show something where the graphic itself has no colour.
        var seen = material != null;
        for (var i = 0; i < vertices.Length; i++)
        {
            var position = Vector3.Transform(vertices[i].Position, matrix);
            placed[i] = new DrawVertex(position, vertices[i].Uv, plain ? vertices[i].Color : Tint(vertices[i].Color, fade));
            var flat = new Vector2(position.X, position.Y);
            min = Vector2.Min(min, flat);
            max = Vector2.Max(max, flat);
            // The top byte is alpha; one vertex that is not fully transparent is enough to keep
            // the shape.
            seen |= placed[i].Color >> 24 != 0;
        }
        // These bounds come from the painted vertices, so texts are tested here too. No index
        // refers to the vertices yet, so shortening the list undoes everything.
        if (!seen || clip is not null && clip.Misses(min, max))
        {
            CollectionsMarshal.SetCount(List.Vertices, first);
            return;
        }
        // A shape wholly inside the region is spared the cutting of each triangle.
        var cuts = clip is not null && !clip.Holds(min, max);
        var indices = shape.Indices;
        var parts = shape.Parts;
        for (var part = 0; part < parts.Length; part++)
        {
            BeginPart(parts[part].Texture, material);
            // A part ends where the next begins, the last one at the end of the indices.
            var end = part + 1 < parts.Length ? parts[part + 1].FirstIndex : indices.Length;
            var range = indices[parts[part].FirstIndex..end];
            if (cuts) AppendCut(range, first, clip!);
            else AppendWhole(range, first);
        }
    }

    private void AppendWhole(ReadOnlySpan<int> indices, int first)
    {
        var start = List.Indices.Count;
        CollectionsMarshal.SetCount(List.Indices, start + indices.Length);
        var target = CollectionsMarshal.AsSpan(List.Indices)[start..];
        // Shape indices count from 0, so they are shifted to where its vertices begin in the
        // shared list.
        for (var i = 0; i < indices.Length; i++) target[i] = first + indices[i];
    }

    private void AppendCut(ReadOnlySpan<int> indices, int first, ClipRegion clip)
    {
        // Both buffers serve all triangles in turn and must hold the most corners a cut can yield.
        // Cut takes them by reference, so the result is read from polygon after the call.
        Span<DrawVertex> polygon = stackalloc DrawVertex[clip.MostCorners];
        Span<DrawVertex> spare = stackalloc DrawVertex[clip.MostCorners];
        for (var i = 0; i < indices.Length; i += 3)
        {
            for (var corner = 0; corner < 3; corner++) polygon[corner] = List.Vertices[first + indices[i + corner]];
            var count = clip.Cut(ref polygon, ref spare, 3);
            var start = List.Vertices.Count;
            for (var corner = 0; corner < count; corner++) List.Vertices.Add(polygon[corner]);
            // A fan around the first corner: five corners give the triangles 0-1-2, 0-2-3 and
            // 0-3-4, and fewer than three give none.
            for (var corner = 2; corner < count; corner++)
            {
                List.Indices.Add(start);
                List.Indices.Add(start + corner - 1);
                List.Indices.Add(start + corner);
            }
        }
    }

    private void BeginPart(Texture? texture, Material? material)
    {
        if (ReferenceEquals(texture, _texture) && ReferenceEquals(material, _material)) return;
        // The old part must be closed before the fields change, since EndPart writes its command
        // with them.
        EndPart();
        (_texture, _material) = (texture, material);
    }

    private void EndPart()
    {
        var count = List.Indices.Count - _partStart;
        // An empty part leaves no command, so calling this twice in a row does no harm.
        if (count > 0) List.Commands.Add(new DrawCommand(_partStart, count, _texture, _material));
        _partStart = List.Indices.Count;
    }

    private static void GetBounds(Vector2 low, Vector2 high, in Matrix4x4 matrix, out Vector2 min, out Vector2 max)
    {
        // All four corners are needed, as under a rotation any of them may be the outermost.
        var (a, b) = (Vector2.Transform(low, matrix), Vector2.Transform(high, matrix));
        var (c, d) = (Vector2.Transform(new Vector2(low.X, high.Y), matrix), Vector2.Transform(new Vector2(high.X, low.Y), matrix));
        min = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d));
        max = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
    }

    private static uint Tint(uint color, in Maths.Color by) =>
        Tint(color, by.R, 0) | Tint(color, by.G, 8) | Tint(color, by.B, 16) | Tint(color, by.A, 24);

    /// <summary>
    /// Adding 0.5 rounds to the nearest step: 255 at 0.5 gives 128. The clamp keeps a factor above
    /// 1 from spilling into the next channel.
    /// </summary>
    private static uint Tint(uint color, float by, int shift) => (uint)Math.Clamp((color >> shift & 0xFF) * by + 0.5f, 0, 255) << shift;

    /// <summary>What applies to an object from those above it.</summary>
    private struct State(float alpha, bool blocksHits, bool tested, ClipRegion? clip)
    {
        /// <summary>
        /// Being a struct, the state is copied for each child, so what one branch changes does not
        /// reach its siblings.
        /// </summary>
        public float Alpha = alpha;
        public bool BlocksHits = blocksHits;
        public bool Tested = tested;
        public ClipRegion? Clip = clip;
    }
}
